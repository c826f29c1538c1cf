export const sessionDetails = {
  title: 'Vos activités',
  errorStateHeader: 'Impossible de charger vos activités',
  errorStateInformationText:
    "Un problème s'est produit lors du chargement des informations de votre session actuelle. Réessayez plus tard ou contactez le service client.",
  overviewTitle: 'Aperçu des activités de votre compte',
  currentBalanceLabel: 'Solde actuel du compte',
  startBalanceLabel: 'Solde à la connexion',
  totalBetsLabel: 'Total des mises depuis la connexion',
  totalProfitLossLabel: 'Total des gains ou pertes depuis la connexion',
  lastUpdatedLabel: 'Dernière mise à jour : {{dateUpdate}}',
  pastMonthsOverviewLabel:
    'Pour revoir vos transactions des 12 derniers mois, consultez votre <a>historique des transactions</a>.',
  helpLabel:
    "Pour obtenir de l'aide et des conseils sur le jeu responsable, consultez notre <a>page sur le jeu responsable</a>.",
}
