/** Spoken names of controls that show no words. */
export const controls = {
  close: 'Zamknij',
  siteMenu: 'Menu strony',
  loading: 'Wczytywanie',
  clear: 'Wyczyść',
  previousPage: 'Poprzednia strona',
  nextPage: 'Następna strona',
  showPassword: 'Pokaż hasło',
  hidePassword: 'Ukryj hasło',
  year: 'Rok',
  month: 'Miesiąc',
}
