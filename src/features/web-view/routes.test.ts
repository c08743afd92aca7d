import { testPages } from '../../../sandbox/testPages';
import { webViewRoutes } from './routes';

testPages(webViewRoutes);
