/** Spoken names of controls that show no words. */
export const controls = {
  close: 'Kapat',
  siteMenu: 'Site menüsü',
  loading: 'Yükleniyor',
  clear: 'Temizle',
  previousPage: 'Önceki sayfa',
  nextPage: 'Sonraki sayfa',
  showPassword: 'Şifreyi göster',
  hidePassword: 'Şifreyi gizle',
  year: 'Yıl',
  month: 'Ay',
}
