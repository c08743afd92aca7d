import { testPages } from '../../../sandbox/testPages';
import { profileRoutes } from './routes';

testPages(profileRoutes);
