import { testPages } from '../../../sandbox/testPages';
import { settingsRoutes } from './routes';
import { settingsExtras } from './sampleExtras';

testPages(settingsRoutes, settingsExtras);
