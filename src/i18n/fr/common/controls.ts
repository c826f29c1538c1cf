/** Spoken names of controls that show no words. */
export const controls = {
  close: 'Fermer',
  siteMenu: 'Menu du site',
  loading: 'Chargement',
  clear: 'Effacer',
  previousPage: 'Page précédente',
  nextPage: 'Page suivante',
  showPassword: 'Afficher le mot de passe',
  hidePassword: 'Masquer le mot de passe',
  year: 'Année',
  month: 'Mois',
}
