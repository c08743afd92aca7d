import { testPages } from '../../../sandbox/testPages';
import { messagesRoutes } from './routes';

testPages(messagesRoutes);
