export const balanceLimits = {
  setBalanceLimitButton: 'Fixer la limite de solde',
  header: 'Limite de solde',
  changeBalanceLimitLabel: 'Modifiez votre limite de solde',
  errorStateHeader: 'Impossible de charger vos limites de solde',
  errorStateInformationText:
    "Un problème s'est produit lors du chargement de vos limites de solde. Réessayez plus tard ou contactez le service client.",
  emptyStateTitle: "Vous n'avez demandé aucune modification",
  requestedLimitUpdates: 'Toutes les modifications demandées',
  informationText:
    "Gardez le contrôle.\nFixez un solde maximum.\nL'argent au-dessus de votre limite de solde est retiré automatiquement vers votre compte bancaire.",
  informationTextBlocksPlay:
    'Gardez le contrôle.\nFixez un solde maximum.\nSi votre solde le dépasse, vous devez demander un retrait pour continuer à jouer.',
  balanceLimitBlocksPlayUpcomingNoteDescription:
    "À partir du {{date}}, vous ne pourrez plus jouer tant que votre solde dépasse votre limite de solde. Les montants au-dessus de votre limite resteront sur votre solde au lieu d'être retirés automatiquement.",
  balanceLimit: 'Limite de solde',
  amountLeftText: 'Reste : {{amount}}',
  cancelLimitButton: 'Supprimer',
  notSetText: 'Non fixée',
  bottomSheetCancelButton: 'Annuler',
  bottomSheetConfirmButton: 'Continuer',
  changeLimitSuccessMessage: 'Votre limite a été fixée.',
  expiring: 'Expire le : {{date}}',
  upcomingLimitUpdateText: 'Votre limite de solde passera à {{amount}} le {{date}}.',
  changeBalanceLimitBottomSheetTitle: 'Modifier la limite de solde',
  cancelBalanceLimitBottomSheetTitle: 'Supprimer la limite de solde',
  changeBalanceLimitBottomSheetDescription: 'Êtes-vous sûr de vouloir fixer votre limite de solde à {{amount}} ?',
  cancelBalanceLimitBottomSheetDescription: 'Êtes-vous sûr de vouloir supprimer votre limite de solde ?',
  cancelLimitSuccessMessage: 'Votre limite a été supprimée.',
  changeLimitErrorMessage:
    "Un problème s'est produit lors de la modification de votre limite de solde. Réessayez plus tard ou contactez le service client.",
  amountValidation: {
    minAmount: 'La limite de solde minimum est de {{amount}}.',
    maxAmount: 'La limite de solde maximum est de {{amount}}.',
    notSameAsCurrent: "C'est déjà votre limite active. Saisissez un autre montant.",
    required: 'Choisissez un montant pour votre limite.',
    valid: 'Saisissez une limite de solde valide.',
  },
  permissionsErrorMessage: {
    awaitingResponsibleGamingTestResponseCooldownPeriod:
      "Attendez la fin de la période d'attente de votre test de jeu responsable avant de demander une nouvelle limite.",
    awaitingUpdateCooldownPeriod: "Attendez la fin de la période d'attente avant de demander une nouvelle limite.",
    awaitingDeclineCooldownPeriod:
      "Votre dernière demande a été refusée. Attendez la fin de la période d'attente avant de demander une nouvelle limite.",
    referenceNotFound: "Une erreur s'est produite : aucune référence trouvée. Contactez le service client.",
    specialLimitUpdateRequestAlreadyQueued:
      'Votre demande de modification de limite est déjà en cours de traitement. Merci de votre patience.',
    limitTypeNotEnabled:
      'Les limites de solde pour cette période ne sont pas disponibles pour le moment. Choisissez une autre période.',
    financialVerificationRequired:
      "Vérifiez d'abord votre situation financière. Vous pouvez le faire sous Vérifications, dans les paramètres de votre compte.",
    periodNotEnabled: "Cette période n'est pas disponible. Choisissez une autre période pour votre limite.",
    noChange: 'Cette limite de solde est identique à votre limite active ou à votre dernière demande.',
    noLimitToCancel:
      "Une erreur s'est produite lors de la modification de votre limite de solde. Contactez le service client.",
    declarationNeeded:
      'Nous devons contrôler vos données avant que vous puissiez modifier votre limite. Envoyez vos documents de vérification.',
    invalidLimitValue: "Ce montant n'est pas valide. Choisissez un autre montant ou contactez le service client.",
    invalidUserId: "Une erreur s'est produite : votre compte est introuvable. Contactez le service client.",
    invalidModelState:
      "Une erreur s'est produite lors de la modification de votre limite de solde. Contactez le service client.",
    balanceLimitUnderBalance: 'Cette limite de solde est inférieure à votre solde actuel.',
    userNotVerified:
      "Vérifiez d'abord votre identité. Vous pouvez le faire sous Vérifications, dans les paramètres de votre profil.",
    multiLimitUpdateNotEnabled: 'Vous ne pouvez pas modifier plusieurs limites à la fois.',
    jointLimitUpdateRequestRejected:
      "Cette limite n'a pas été modifiée parce qu'une autre limite de la même demande a été refusée.",
  },
}
