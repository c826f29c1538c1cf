export const locations = {
  overview: {
    screenTitle: 'Établissements',
    emptyStateTitle: 'Aucun établissement trouvé',
    errorStateHeader: 'Impossible de charger les établissements',
    errorStateInformationText:
      "Un problème s'est produit lors du chargement des établissements. Réessayez plus tard ou contactez le service client si le problème persiste.",
  },
  details: {
    addressTitle: 'Adresse',
    openingHoursTitle: "Heures d'ouverture",
    minimumAgeAndAccessConditionsTitle: "Âge minimum et conditions d'accès",
    canWithdrawOrDepositMoneyStampLabel: 'Dépôts et retraits',
    getDirectionsButton: 'Itinéraire',
    errorStateHeader: 'Impossible de charger cet établissement',
    errorStateInformationText:
      "Un problème s'est produit lors du chargement de cet établissement. Réessayez plus tard ou contactez le service client si le problème persiste.",
  },
}
