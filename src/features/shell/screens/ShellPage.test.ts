import { tabPaths } from '@/navigation/Route';
import { emptyRoute } from '@/navigation/startWithEmptyPages';
import { testPages } from '../../../../sandbox/testPages';
import { ShellPage } from './ShellPage';

testPages(tabPaths.map(emptyRoute), {}, ShellPage);
