/** Spoken names of controls that show no words. */
export const controls = {
  close: 'Close',
  siteMenu: 'Site menu',
  loading: 'Loading',
  clear: 'Clear',
  previousPage: 'Previous page',
  nextPage: 'Next page',
  showPassword: 'Show password',
  hidePassword: 'Hide password',
  year: 'Year',
  month: 'Month',
} as const
