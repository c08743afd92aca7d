import { testPages } from '../../../sandbox/testPages';
import { rewardsRoutes } from './routes';

testPages(rewardsRoutes);
