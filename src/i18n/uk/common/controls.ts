/** Spoken names of controls that show no words. */
export const controls = {
  close: 'Закрити',
  siteMenu: 'Меню сайту',
  loading: 'Завантаження',
  clear: 'Очистити',
  previousPage: 'Попередня сторінка',
  nextPage: 'Наступна сторінка',
  showPassword: 'Показати пароль',
  hidePassword: 'Приховати пароль',
  year: 'Рік',
  month: 'Місяць',
}
