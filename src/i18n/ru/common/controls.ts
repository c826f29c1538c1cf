/** Spoken names of controls that show no words. */
export const controls = {
  close: 'Закрыть',
  siteMenu: 'Меню сайта',
  loading: 'Загрузка',
  clear: 'Очистить',
  previousPage: 'Предыдущая страница',
  nextPage: 'Следующая страница',
  showPassword: 'Показать пароль',
  hidePassword: 'Скрыть пароль',
  year: 'Год',
  month: 'Месяц',
} as const
