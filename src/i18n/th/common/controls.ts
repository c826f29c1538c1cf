/** Spoken names of controls that show no words. */
export const controls = {
  close: 'ปิด',
  siteMenu: 'เมนูเว็บไซต์',
  loading: 'กำลังโหลด',
  clear: 'ล้าง',
  previousPage: 'หน้าก่อนหน้า',
  nextPage: 'หน้าถัดไป',
  showPassword: 'แสดงรหัสผ่าน',
  hidePassword: 'ซ่อนรหัสผ่าน',
  year: 'ปี',
  month: 'เดือน',
}
