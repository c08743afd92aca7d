import { testPages } from '../../../sandbox/testPages';
import { signInRoutes } from './routes';

testPages(signInRoutes);
