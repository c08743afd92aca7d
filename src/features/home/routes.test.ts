import { testPages } from '../../../sandbox/testPages';
import { homeRoutes } from './routes';

testPages(homeRoutes);
