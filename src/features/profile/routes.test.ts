import { testPages } from '../../../sandbox/testPages';
import { profileRoutes } from './routes';
import { profileExtras } from './sampleExtras';

testPages(profileRoutes, profileExtras);
