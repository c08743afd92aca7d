import { testPages } from '../../../sandbox/testPages';
import { recoveryRoutes } from './routes';
import { recoveryExtras } from './sampleExtras';

testPages(recoveryRoutes, recoveryExtras);
