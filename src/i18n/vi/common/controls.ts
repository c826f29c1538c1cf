/** Spoken names of controls that show no words. */
export const controls = {
  close: 'Đóng',
  siteMenu: 'Menu trang',
  loading: 'Đang tải',
  clear: 'Xóa',
  previousPage: 'Trang trước',
  nextPage: 'Trang sau',
  showPassword: 'Hiện mật khẩu',
  hidePassword: 'Ẩn mật khẩu',
  year: 'Năm',
  month: 'Tháng',
}
