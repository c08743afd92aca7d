import { testPages } from '../../../sandbox/testPages';
import { transactionsRoutes } from './routes';

testPages(transactionsRoutes);
