import { testPages } from '../../../sandbox/testPages';
import { automaticPaymentsRoutes } from './routes';
import { automaticPaymentsExtras } from './sampleExtras';

testPages(automaticPaymentsRoutes, automaticPaymentsExtras);
