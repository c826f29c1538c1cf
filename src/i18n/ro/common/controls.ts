/** Spoken names of controls that show no words. */
export const controls = {
  close: 'Închide',
  siteMenu: 'Meniul site-ului',
  loading: 'Se încarcă',
  clear: 'Șterge',
  previousPage: 'Pagina anterioară',
  nextPage: 'Pagina următoare',
  showPassword: 'Arată parola',
  hidePassword: 'Ascunde parola',
  year: 'An',
  month: 'Lună',
}
