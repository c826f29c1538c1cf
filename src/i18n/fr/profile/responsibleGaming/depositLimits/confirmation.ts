export const confirmation = {
  update: {
    noteTitle: 'À noter :',
    noteBody: {
      stayAboveDefaultValue_one:
        'Votre limite sera modifiée dès que la Commission des jeux de hasard aura donné son accord.',
      stayAboveDefaultValue_other:
        'Votre limite sera modifiée dès que la Commission des jeux de hasard aura donné son accord.',
      exceedDefaultValue_one:
        'Votre limite sera modifiée dès que la Commission des jeux de hasard aura donné son accord. Cela prend environ {{count}} jour.',
      exceedDefaultValue_other:
        'Votre limite sera modifiée dès que la Commission des jeux de hasard aura donné son accord. Cela prend environ {{count}} jours.',
      fallBelowDefaultValue_one:
        "Êtes-vous sûr de vouloir abaisser votre limite de dépôt {{period}} à {{amount}} ? Si vous voulez ensuite dépasser {{defaultValue}}, il faudra reprendre toute la procédure d'accord de la Commission des jeux de hasard.",
      fallBelowDefaultValue_other:
        "Êtes-vous sûr de vouloir abaisser votre limite de dépôt {{period}} à {{amount}} ? Si vous voulez ensuite dépasser {{defaultValue}}, il faudra reprendre toute la procédure d'accord de la Commission des jeux de hasard.",
      stayBelowDefaultValue_one: '',
      stayBelowDefaultValue_other: '',
    },
  },
  cancel: {
    noteTitle: 'À noter :',
    noteBody: {
      stayAboveDefaultValue_one:
        'Votre limite sera supprimée dès que la Commission des jeux de hasard aura donné son accord.',
      stayAboveDefaultValue_other:
        'Votre limite sera supprimée dès que la Commission des jeux de hasard aura donné son accord.',
      exceedDefaultValue_one:
        'Votre limite sera supprimée dès que la Commission des jeux de hasard aura donné son accord. Cela prend environ {{count}} jour.',
      exceedDefaultValue_other:
        'Votre limite sera supprimée dès que la Commission des jeux de hasard aura donné son accord. Cela prend environ {{count}} jours.',
      stayBelowDefaultValue: '',
      fallBelowDefaultValue_one: '',
      fallBelowDefaultValue_other: '',
    },
  },
  permissionsErrorMessage: {
    invalidModelState:
      "Une erreur s'est produite lors de la modification de votre limite de dépôt. Contactez le service client.",
    invalidUserId: "Une erreur s'est produite : votre compte est introuvable. Contactez le service client.",
    invalidLimitValue: "Ce montant n'est pas valide. Choisissez un autre montant ou contactez le service client.",
    declarationNeeded:
      'Nous devons contrôler vos données avant que vous puissiez modifier votre limite. Envoyez vos documents de vérification.',
    noLimitToCancel:
      "Une erreur s'est produite lors de la modification de votre limite de dépôt. Contactez le service client.",
    noChange: 'Cette limite est identique à votre limite active ou à votre dernière demande.',
    periodNotEnabled: "Cette période n'est pas disponible. Choisissez une autre période pour votre limite.",
    financialVerificationRequired:
      "Vérifiez d'abord votre situation financière. Vous pouvez le faire sous Vérifications, dans les paramètres de votre compte.",
    limitTypeNotEnabled:
      'Les limites de dépôt pour cette période ne sont pas disponibles pour le moment. Choisissez une autre période.',
    specialLimitUpdateRequestAlreadyQueued:
      'Votre demande de modification de limite est déjà en cours de traitement. Merci de votre patience.',
    awaitingUpdateCooldownPeriod: "Attendez la fin de la période d'attente avant de demander une nouvelle limite.",
    awaitingDeclineCooldownPeriod:
      "Votre dernière demande a été refusée. Attendez la fin de la période d'attente avant de demander une nouvelle limite.",
    awaitingResponsibleGamingTestResponseCooldownPeriod:
      "Attendez la fin de la période d'attente de votre test de jeu responsable avant de demander une nouvelle limite.",
    referenceNotFound: "Une erreur s'est produite : aucune référence trouvée. Contactez le service client.",
    balanceLimitUnderBalance: 'Cette limite de solde est inférieure à votre solde actuel.',
    userNotVerified:
      "Vérifiez d'abord votre identité. Vous pouvez le faire sous Vérifications, dans les paramètres de votre profil.",
    multiLimitUpdateNotEnabled: 'Vous ne pouvez pas modifier plusieurs limites à la fois.',
    jointLimitUpdateRequestRejected:
      "Cette limite n'a pas été modifiée parce qu'une autre limite de la même demande a été refusée.",
  },
  detailedUserLimitUpdateRequestState: {
    approved: 'Votre limite de dépôt {{period}} a été modifiée.',
    declined: "Votre limite de dépôt n'a pas été modifiée. Contactez le service client pour plus d'informations.",
    expired: "Votre limite de dépôt n'a pas été modifiée. Contactez le service client pour plus d'informations.",
    queuedUnknownReason:
      "Une erreur s'est produite lors de la modification de votre limite de dépôt. Contactez le service client pour plus d'informations.",
    awaitingCooldownPeriodUpdateRequest:
      'Votre nouvelle limite de dépôt {{period}} a été demandée. Elle devrait être active le {{date}}.',
    awaitingCooldownPeriodCancelRequest: 'Votre limite de dépôt {{period}} sera supprimée le {{date}}.',
    awaitingSolvencyVerificationDocuments:
      "Votre demande de limite de dépôt {{period}} est en attente d'un contrôle de solvabilité. Envoyez les documents demandés.",
    awaitingApprovalFromBGC:
      "Votre demande de limite de dépôt {{period}} est en attente de l'accord de la Commission des jeux de hasard. Cela prend généralement 3 jours.",
    declinedByBGC:
      "Votre demande de limite de dépôt {{period}} a été refusée par la Commission des jeux de hasard. Contactez le service client pour plus d'informations.",
    declinedByManualApproval:
      "Votre limite de dépôt n'a pas été modifiée. Contactez le service client pour plus d'informations.",
    pGSIRequiredByPlayingBehavior:
      "Votre demande de limite de dépôt {{period}} est en attente d'un test PGSI. Faites-le sur notre site.",
    pGSIRequiredByAge:
      "Votre demande de limite de dépôt {{period}} est en attente d'un test PGSI. Faites-le sur notre site.",
    thirtyDaysCooldownByPlayingBehavior:
      'Votre demande de limite de dépôt {{period}} est suspendue pendant 30 jours en raison de votre comportement de jeu.',
    awaitingApprovalFromNationalBank:
      "Votre demande de limite de dépôt {{period}} est en attente de l'accord de la Banque nationale de Belgique.",
    queuedCanExceedResponseUnknown:
      "Une erreur s'est produite lors de la modification de votre limite de dépôt. Contactez le service client pour plus d'informations.",
    queuedForManualApproval: "Votre demande de limite de dépôt {{period}} est en attente d'un examen manuel.",
    declinedResponsibleGamingTest:
      'Votre demande de limite de dépôt {{period}} a été refusée en raison de votre test de jeu responsable.',
    awaitingResponsibleGamingTestResponse:
      'Votre demande de limite de dépôt {{period}} est en attente de votre test de jeu responsable. Terminez le test pour continuer.',
    awaitingManualApprovalResponsibleGamingTest:
      "Votre demande de limite de dépôt {{period}} est en attente d'un examen manuel en raison de votre test de jeu responsable.",
    awaitingResponsibleGamingContactMoment:
      "Nous devons vous parler avant d'augmenter votre limite. Notre service client vous contactera bientôt.",
    awaitingFinancialVerificationApproval:
      'Nous examinons votre document de vérification financière. Merci de votre patience.',
  },
}
