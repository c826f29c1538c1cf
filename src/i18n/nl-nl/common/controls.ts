/** Spoken names of controls that show no words. */
export const controls = {
  close: 'Sluiten',
  siteMenu: 'Hoofdmenu',
  loading: 'Wordt geladen',
  clear: 'Wissen',
  previousPage: 'Vorige pagina',
  nextPage: 'Volgende pagina',
  showPassword: 'Wachtwoord tonen',
  hidePassword: 'Wachtwoord verbergen',
  year: 'Jaar',
  month: 'Maand',
}
