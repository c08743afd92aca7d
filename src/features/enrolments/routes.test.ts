import { testPages } from '../../../sandbox/testPages';
import { enrolmentsRoutes } from './routes';

testPages(enrolmentsRoutes);
