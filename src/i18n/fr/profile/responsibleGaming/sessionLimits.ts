export const sessionLimits = {
  header: 'Limites de temps',
  informationText: 'Gardez le contrôle de votre temps de jeu.',
  bottomSheetCancelButton: 'Annuler',
  bottomSheetConfirmButton: 'Continuer',
  cancelSessionLimitBottomSheetTitle: 'Supprimer la limite de temps',
  cancelSessionLimitBottomSheetDescription: 'Êtes-vous sûr de vouloir supprimer votre limite de temps ?',
  limitTitle: '{{period}}',
  cancelSessionLimitButton: 'Supprimer',
  saveSessionLimitButton: 'Fixer la limite {{period}}',
  changeSessionLimitLabel: 'Modifiez votre limite de temps {{period}}',
  sessionLimitRequestsHeader: 'Toutes les modifications demandées',
  errorStateHeader: 'Impossible de charger vos limites de temps',
  errorStateInformationText:
    "Un problème s'est produit lors du chargement de vos limites de temps. Réessayez plus tard ou contactez le service client.",
  emptyStateTitle: "Vous n'avez demandé aucune modification",
  cancelLimitSuccessMessage: 'Votre limite a été supprimée.',
  changeLimitSuccessMessage: 'Votre limite a été fixée.',
  notSetText: "Vous n'avez pas de limite active pour cette période",
  amountLeftText: 'Reste : {{amount}}',
  upcomingLimitUpdateText: 'Votre limite {{period}} passera à {{duration}} le {{date}}.',
  upcomingLimitCancelText: 'Votre limite {{period}} prendra fin le {{date}}.',
  changeLimitErrorMessage:
    "Un problème s'est produit lors de la modification de votre limite. Réessayez plus tard ou contactez le service client.",
  updateLimitRequestTitle: '{{value}} (modification de la limite {{period}})',
  cancelLimitRequestTitle: 'Suppression de la limite {{period}}',
  changeSessionLimitBottomSheetTitle: 'Modifier la limite de temps {{period}}',
  changeSessionLimitBottomSheetDescription:
    'Êtes-vous sûr de vouloir fixer votre limite de temps {{period}} à {{timeframe}} ?',
  amountValidation: {
    required: 'Saisissez une valeur pour votre limite.',
    notSameAsCurrent: "C'est déjà votre limite active. Saisissez une autre valeur.",
    minAmount: 'Saisissez au moins {{amount}}.',
    valid: 'Saisissez une limite de temps valide.',
    maxAmount: 'Saisissez au maximum {{amount}}.',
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
      'Les limites de temps pour cette période ne sont pas disponibles pour le moment. Choisissez une autre période.',
    financialVerificationRequired:
      "Vérifiez d'abord votre situation financière. Vous pouvez le faire sous Vérifications, dans les paramètres de votre compte.",
    periodNotEnabled: "Cette période n'est pas disponible. Choisissez une autre période pour votre limite.",
    noChange: 'Cette limite de temps est identique à votre limite active ou à votre dernière demande.',
    noLimitToCancel:
      "Une erreur s'est produite lors de la modification de votre limite de temps. Contactez le service client.",
    declarationNeeded:
      'Nous devons contrôler vos données avant que vous puissiez modifier votre limite. Envoyez vos documents de vérification.',
    invalidLimitValue: "Cette valeur n'est pas valide. Choisissez une autre valeur ou contactez le service client.",
    invalidUserId: "Une erreur s'est produite : votre compte est introuvable. Contactez le service client.",
    invalidModelState:
      "Une erreur s'est produite lors de la modification de votre limite de temps. Contactez le service client.",
    balanceLimitUnderBalance: 'Cette limite de solde est inférieure à votre solde actuel.',
    userNotVerified:
      "Vérifiez d'abord votre identité. Vous pouvez le faire sous Vérifications, dans les paramètres de votre profil.",
    multiLimitUpdateNotEnabled: 'Vous ne pouvez pas modifier plusieurs limites à la fois.',
    jointLimitUpdateRequestRejected:
      "Cette limite n'a pas été modifiée parce qu'une autre limite de la même demande a été refusée.",
  },
  textInput: { postfix: { hours: 'heures', days: 'jours' } },
}
