import { testPages } from '../../../sandbox/testPages';
import { signInRoutes } from './routes';
import { signInExtras } from './sampleExtras';

testPages(signInRoutes, signInExtras);
