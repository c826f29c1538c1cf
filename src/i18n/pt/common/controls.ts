/** Spoken names of controls that show no words. */
export const controls = {
  close: 'Fechar',
  siteMenu: 'Menu do site',
  loading: 'A carregar',
  clear: 'Limpar',
  previousPage: 'Página anterior',
  nextPage: 'Página seguinte',
  showPassword: 'Mostrar palavra-passe',
  hidePassword: 'Ocultar palavra-passe',
  year: 'Ano',
  month: 'Mês',
}
