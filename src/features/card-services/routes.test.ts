/*
 * Runs testPages over the card services routes with their sample arguments.
 */
import { testPages } from '../../../sandbox/testPages';
import { cardServicesRoutes } from './routes';
import { cardServicesExtras } from './sampleExtras';

testPages(cardServicesRoutes, cardServicesExtras);
