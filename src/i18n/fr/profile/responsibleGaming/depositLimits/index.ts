import { confirmation } from './confirmation'
import { multiLimit } from './multiLimit'

export const depositLimits = {
  depositLimitsHeader: 'Limites de dépôt',
  depositLimitRequestsHeader: 'Demandes de limite de dépôt',
  depositLimitRequestsErrorStateHeader: 'Impossible de charger vos demandes de limite de dépôt',
  depositLimitRequestsErrorStateInformationText:
    "Un problème s'est produit lors du chargement de vos limites de dépôt. Réessayez plus tard ou contactez le service client.",
  depositLimitRequestsEmptyStateTitle: "Vous n'avez demandé aucune modification de limite de dépôt",
  informationText:
    'Gardez le contrôle. Fixez des limites de dépôt pour décider combien vous pouvez déposer par jour, par semaine ou par mois.',
  limitTitle: '{{period}}',
  amountLeftText: 'Reste : {{amount}}',
  notSetText: 'Non fixée',
  changeLimitButton: 'Modifier',
  cancelLimitButton: 'Supprimer',
  newLimitActiveFromLabel: 'Votre nouvelle limite est active à partir du {{date}}',
  declineCooldownWarning:
    'Votre demande de modification de cette limite de dépôt a été refusée. Vous ne pourrez pas demander de limite plus élevée pour cette période avant le {{dateUntil}}.',
  updateLimitRequestTitle: '{{value}} (modification de la limite {{period}})',
  cancelLimitRequestTitle: 'Suppression de la limite {{period}}',
  changeDepositLimitLabel: 'Modifiez votre limite {{period}}',
  saveDepositLimitButton: 'Fixer la limite {{period}}',
  bottomSheetConfirmButton: 'Continuer',
  bottomSheetCancelButton: 'Annuler',
  cancelBalanceLimitBottomSheetTitle: 'Supprimer la limite de dépôt',
  cancelBalanceLimitBottomSheetDescription: 'Êtes-vous sûr de vouloir supprimer votre limite de dépôt ?',
  changeBalanceLimitBottomSheetDescription: 'Êtes-vous sûr de vouloir fixer votre limite de dépôt à {{amount}} ?',
  changeBalanceLimitBottomSheetTitle: 'Modifier la limite de dépôt',
  changeLimitErrorMessage:
    "Un problème s'est produit lors de la modification de votre limite de dépôt. Réessayez plus tard ou contactez le service client.",
  openChatButton: 'Ouvrir le chat',
  statusNoteTitle: 'À noter :',
  startTestButton: 'Commencer le test',
  detailedUserLimitStatus: {
    active: '',
    cancelled: '',
    expired: '',
    expiringUnknownReason: 'Votre limite de dépôt {{period}} expire pour une raison inconnue.',
    awaitingCooldownPeriodCancelRequest: 'Votre limite de dépôt {{period}} sera supprimée le {{date}}.',
    awaitingCooldownPeriodUpdateRequest: 'Votre limite de dépôt {{period}} passera à {{amount}} le {{date}}.',
    awaitingSolvencyVerificationDocuments:
      'Nous avons besoin de vos documents de solvabilité avant de modifier votre limite de dépôt {{period}}.',
    awaitingApprovalFromBGC: "Votre demande est en attente de l'accord de la Commission des jeux de hasard (CJH).",
    awaitingApprovalFromNationalBank:
      "Votre limite de dépôt {{period}} est en attente de l'accord de la Banque nationale de Belgique.",
    expiringCanExceedResponseUnknown:
      "Un problème s'est produit lors du contact avec la Banque nationale de Belgique. Contactez le service client.",
    expiringManualApproval: "Votre limite de dépôt {{period}} expire à la suite d'une approbation manuelle.",
    awaitingManualApprovalResponsibleGamingTest:
      "Votre limite de dépôt {{period}} est en attente d'un examen manuel en raison de votre test de jeu responsable.",
    awaitingResponsibleGamingTestResponse:
      'Terminez le test de jeu responsable pour modifier votre limite de dépôt {{period}}.',
    awaitingResponsibleGamingContactMoment:
      "Nous devons vous parler avant d'augmenter votre limite. Notre service client vous contactera bientôt.",
    awaitingFinancialVerificationApproval:
      'Nous examinons votre document de vérification financière. Merci de votre patience.',
    none: '',
  },
  specialDepositLimitDGOJ: {
    specialDepositLimitDGOJWarning:
      "Vous ne pouvez pas demander de limites de dépôt supérieures à ces montants :\n{{defaultDailyLimit}} € par jour\n{{defaultWeeklyLimit}} € par semaine\n{{defaultMonthlyLimit}} € par mois\nJusqu'au : {{dateUntil}}\nRaison : {{reason}}\nVous pouvez toujours abaisser vos limites.",
    specialLimitPermissionReasons: {
      none: 'Inconnue',
      awaitingUpdateCooldownPeriod:
        "La période d'attente après votre dernière modification de limite n'est pas terminée",
      awaitingResponsibleGamingTestCooldownPeriod:
        "La période d'attente après votre test de jeu responsable n'est pas terminée",
      awaitingDeclineCooldownPeriod: "La période d'attente après votre demande refusée n'est pas terminée",
    },
  },
  exceedRequest: {
    title: 'Contrôle par la Banque nationale de Belgique',
    requestDateCaption: 'Date de la demande : {{requestDate}}',
    description:
      "Pour porter votre limite de dépôt au-dessus de {{maxWeeklyFinancialVerificationRequired}} par semaine, il faut l'accord de la Banque nationale de Belgique. Même avec cet accord, votre nouvelle limite n'est approuvée que 72 heures après la date de la demande.",
    bgcCanExceedResponse: {
      canExceed: 'Approuvée',
      cannotExceed: 'Refusée',
      unknown: 'Inconnue',
      pending: 'En attente',
    },
  },
  confirmation,
  amountValidation: {
    required: 'Choisissez un montant pour votre limite de dépôt {{period}}.',
    positive: 'Votre limite de dépôt {{period}} doit être supérieure à 0.',
    minAmount: 'La limite de dépôt {{period}} minimum est de {{amount}}.',
    maxAmount: 'La limite de dépôt {{period}} maximum est de {{amount}}.',
    valid: 'Saisissez une limite de dépôt valide.',
  },
  multiLimit,
}
