import { testPages } from '../../../sandbox/testPages';
import { recoveryRoutes } from './routes';

testPages(recoveryRoutes);
