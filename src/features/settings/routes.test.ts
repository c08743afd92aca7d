import { testPages } from '../../../sandbox/testPages';
import { settingsRoutes } from './routes';

testPages(settingsRoutes);
