/** By path: what the pages are shown with in tests. */
export const profileExtras = { '/settings/profile/edit-name/success': { firstName: 'Jane', lastName: 'Roe' } };
