import { testPages } from '../../../sandbox/testPages';
import { transactionsRoutes } from './routes';
import { transactionsExtras } from './sampleExtras';

testPages(transactionsRoutes, transactionsExtras);
