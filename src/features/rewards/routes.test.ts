import { testPages } from '../../../sandbox/testPages';
import { rewardsRoutes } from './routes';
import { rewardsExtras } from './sampleExtras';

testPages(rewardsRoutes, rewardsExtras);
