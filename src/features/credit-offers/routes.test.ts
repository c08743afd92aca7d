import { testPages } from '../../../sandbox/testPages';
import { creditOffersRoutes } from './routes';
import { creditOffersExtras } from './sampleExtras';

testPages(creditOffersRoutes, creditOffersExtras);
