/** Spoken names of controls that show no words. */
export const controls = {
  close: 'Schließen',
  siteMenu: 'Hauptmenü',
  loading: 'Wird geladen',
  clear: 'Eingabe löschen',
  previousPage: 'Vorherige Seite',
  nextPage: 'Nächste Seite',
  showPassword: 'Passwort anzeigen',
  hidePassword: 'Passwort verbergen',
  year: 'Jahr',
  month: 'Monat',
} as const
