/** Spoken names of controls that show no words. */
export const controls = {
  close: 'Chiudi',
  siteMenu: 'Menu del sito',
  loading: 'Caricamento in corso',
  clear: 'Cancella',
  previousPage: 'Pagina precedente',
  nextPage: 'Pagina successiva',
  showPassword: 'Mostra password',
  hidePassword: 'Nascondi password',
  year: 'Anno',
  month: 'Mese',
}
