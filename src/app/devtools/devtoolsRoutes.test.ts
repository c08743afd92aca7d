import { testPages } from '../../../sandbox/testPages';
import { devtoolsRoutes } from './devtoolsRoutes';

testPages(devtoolsRoutes);
