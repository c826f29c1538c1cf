/** Spoken names of controls that show no words. */
export const controls = {
  close: '关闭',
  siteMenu: '网站菜单',
  loading: '正在加载',
  clear: '清除',
  previousPage: '上一页',
  nextPage: '下一页',
  showPassword: '显示密码',
  hidePassword: '隐藏密码',
  year: '年份',
  month: '月份',
}
