/** Spoken names of controls that show no words. */
export const controls = {
  close: 'Cerrar',
  siteMenu: 'Menú del sitio',
  loading: 'Cargando',
  clear: 'Borrar',
  previousPage: 'Página anterior',
  nextPage: 'Página siguiente',
  showPassword: 'Mostrar la contraseña',
  hidePassword: 'Ocultar la contraseña',
  year: 'Año',
  month: 'Mes',
}
