import { testPages } from '../../../sandbox/testPages';
import { messagesRoutes } from './routes';
import { messagesExtras } from './sampleExtras';

testPages(messagesRoutes, messagesExtras);
