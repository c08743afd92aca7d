import { testPages } from '../../../sandbox/testPages';
import { brandRoutes } from './routes';

testPages(brandRoutes);
