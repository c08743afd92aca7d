import { testPages } from '../../../sandbox/testPages';
import { enrolmentsRoutes } from './routes';
import { enrolmentsExtras } from './sampleExtras';

testPages(enrolmentsRoutes, enrolmentsExtras);
