import { testPages } from '../../../sandbox/testPages';
import { paymentsRoutes } from './routes';
import { paymentsExtras } from './sampleExtras';

testPages(paymentsRoutes, paymentsExtras);
