import { testPages } from '../../../sandbox/testPages';
import { paymentsRoutes } from './routes';

testPages(paymentsRoutes);
