/** Spoken names of controls that show no words. */
export const controls = {
  close: 'Затвори',
  siteMenu: 'Меню на сайта',
  loading: 'Зареждане',
  clear: 'Изчисти',
  previousPage: 'Предишна страница',
  nextPage: 'Следваща страница',
  showPassword: 'Покажи паролата',
  hidePassword: 'Скрий паролата',
  year: 'Година',
  month: 'Месец',
}
