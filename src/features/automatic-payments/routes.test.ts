import { testPages } from '../../../sandbox/testPages';
import { automaticPaymentsRoutes } from './routes';

testPages(automaticPaymentsRoutes);
