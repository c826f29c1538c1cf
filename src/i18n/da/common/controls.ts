/** Spoken names of controls that show no words. */
export const controls = {
  close: 'Luk',
  siteMenu: 'Menu',
  loading: 'Indlæser',
  clear: 'Ryd',
  previousPage: 'Forrige side',
  nextPage: 'Næste side',
  showPassword: 'Vis adgangskode',
  hidePassword: 'Skjul adgangskode',
  year: 'År',
  month: 'Måned',
}
