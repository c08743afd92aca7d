import { testPages } from '../../../sandbox/testPages';
import { creditOffersRoutes } from './routes';

testPages(creditOffersRoutes);
