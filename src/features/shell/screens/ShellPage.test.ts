import { tabPaths } from '@/navigation/Route';
import { testPages } from '../../../../sandbox/testPages';
import { ShellPage } from './ShellPage';

testPages(
  tabPaths.map(path => ({ path })),
  {},
  ShellPage,
);
