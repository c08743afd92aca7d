import { testPages } from '../../../sandbox/testPages';
import { cardServicesRoutes } from './routes';

testPages(cardServicesRoutes);
