import { testPages } from '../../../sandbox/testPages';
import { promoPlansRoutes } from './routes';
import { promoPlansExtras } from './sampleExtras';

testPages(promoPlansRoutes, promoPlansExtras);
