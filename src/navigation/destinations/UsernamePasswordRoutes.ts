/*
 * Pushes the page for username and password and its two edit pages, all under one path.
 */
import { router } from '../Router';

const path = '/settings/edit-username-and-password';

export const UsernamePasswordRoutes = {
  pushUsernameAndPassword: () => router.push(path),
  pushEditUsername: () => router.push(`${path}/edit-username`),
  pushEditPassword: () => router.push(`${path}/edit-password`),
};
