export const boosts = {
  header: 'Boostez vos gains',
  winsTab: 'Gains',
  lastUpdatedText: 'Dernière mise à jour : {{datetime}}',
  winsEmptyStateTitle: 'Pas encore de gains',
  cancelBoostGoBackButton: 'Retour',
  earlyMaxPayoutLabel: 'Paiement anticipé',
  maxPayoutRewardLabel: 'Récompense du gain maximum',
  durationLabel: 'Durée',
  earlyPayoutAlertTitle: 'Paiement anticipé possible',
  earlyPayoutAlertDescription: 'Ce bonus est payé dès que vous atteignez le gain maximum de {{maxPayout}}.',
  activateNowButton: 'Activer',
  timeLeftToActivateLabel: 'Temps restant pour activer :',
  betNowButton: 'Parier',
  playNowButton: 'Jouer',
  payoutPending: 'En attente',
  activateErrorMessage:
    "L'activation a échoué. Réessayez plus tard ou contactez le service client si le problème persiste.",
  payoutAmountLabel: 'Montant du paiement',
  activatedLabel: 'Activé',
  paidOutLabel: 'Payé',
  payoutTypeLabel: 'Type de paiement',
  minimumWinAmountLabel: 'Gain minimum',
  winsErrorStateInformationText:
    "Un problème s'est produit lors du chargement des gains de vos boosts. Réessayez plus tard ou contactez le service client.",
  caption:
    'Découvrez vos {{boostsFeatureName}} à venir, activez les offres disponibles et profitez des offres en cours pour augmenter vos gains.',
  boostsIconsExplainedLink: 'Signification des icônes {{boostFeatureName}}',
  activeBoostsTitle: '{{boostsFeatureName, capitalize}} en cours',
  scheduledBoostsTitle: '{{boostsFeatureName, capitalize}} à venir',
  unclaimedBoostsTitle: 'Activez vos {{boostsFeatureName}}',
  emptyStateTitle: 'Pas de {{boostsFeatureName}}',
  emptyStateDescription: "Revenez bientôt pour découvrir d'autres {{boostsFeatureName}} et des offres exclusives.",
  cancelBoostButton: 'Annuler votre {{boostFeatureName}}',
  cancelBoostAlertTitle: 'Annuler votre {{boostFeatureName}}',
  cancelBoostAlertMessage: 'Êtes-vous sûr ? Si vous annulez votre {{boostFeatureName}}, rien ne vous sera payé.',
  cancelBoostConfirmButton: 'Annuler votre {{boostFeatureName}}',
  cancelBoostSuccessMessage: 'Nous avons annulé votre {{boostFeatureName}}.',
  cancelBoostErrorMessage: "Impossible d'annuler votre {{boostFeatureName}}. Réessayez ou contactez le service client.",
  iconsExplanationHeader: 'Signification des icônes {{boostFeatureName}}',
  earlyMaxPayoutDescription:
    "L'icône de paiement anticipé signifie que votre {{boostFeatureName}} vous est payé dès que vous atteignez le gain maximum. Sinon, le paiement a lieu à la fin.",
  maxPayoutRewardDescription:
    "Si une carte affiche l'icône de récompense du gain maximum, votre {{boostFeatureName}} vous donne une récompense supplémentaire dès que vous atteignez ce gain.",
  boostTypeLabel: 'Type de {{boostFeatureName}}',
  activateGamesBoostSuccessMessage: 'Votre {{boostFeatureName}} a commencé. Jouez et profitez de gains boostés.',
  activateSportsBoostSuccessMessage:
    'Votre {{boostFeatureName}} a commencé. Placez des paris et profitez de gains boostés.',
  errorStateHeader: 'Impossible de charger votre {{boostFeatureName}}',
  errorStateInformationText:
    "Un problème s'est produit lors du chargement de votre {{boostFeatureName}}. Réessayez plus tard ou contactez le service client.",
  winsErrorStateHeader: 'Impossible de charger les gains de vos {{boostsFeatureName}}',
  optInErrorMessage: "Votre choix n'a pas pu être enregistré. Réessayez ou contactez le service client.",
  progressionLabel: 'Progression :',
  minimumRankRequiredLabel: 'Rang minimum requis :',
  boostExpiresInLabel: 'Temps restant ({{boostFeatureName, capitalize}}) :',
  optInButton: 'Participer',
  optOutButton: 'Ne plus participer',
  boostCompletedNoteTitle: 'À noter :',
  boostCompletedNoteDescription:
    'Vous avez terminé le boost. Votre récompense sera débloquée à la fin de la promotion.',
  startsInLabel: 'Commence dans :',
  generalInformationTitle: 'Informations générales',
  rateLabel: '{{boostFeatureName, capitalize}} : taux',
  minOddsLabel: 'Cote minimum',
  maxPayoutLabel: 'Gain maximum',
  minMultiplierLabel: 'Multiplicateur minimum',
  voucherExpirationLabel: 'Validité du bon de jeu',
  extraRewardLabel: 'Récompense supplémentaire',
  rewardLabel: 'Récompense',
  eligibleGamesLabel: 'Jeux participants',
  seeGamesButton: 'Voir les jeux',
  eligibleBetsLabel: 'Paris participants',
  seeBetsButton: 'Voir les paris',
  timingTitle: 'Période',
  startsLabel: 'Début',
  startedOnLabel: 'Commencé le',
  toActivateBeforeLabel: 'Temps restant pour activer',
  timeLeftLabel: 'Temps restant',
  boostsBadRequestType: {
    unknown:
      "Un problème s'est produit lors de l'activation de votre {{boostFeatureName}}. Réessayez ou contactez le service client.",
    activeBoostSameType:
      "Vous ne pouvez pas activer votre {{boostFeatureName}} parce qu'une promotion du même type est déjà active.",
    nonExpiredSelfActivatedBoostPresent:
      'Vous ne pouvez pas activer votre {{boostFeatureName}} parce que vous avez déjà activé une autre promotion de ce type.',
    boostDoesNotExist: 'Votre {{boostFeatureName}} est introuvable. Réessayez ou contactez le service client.',
    boostDoesNotBelongToUser: "{{boostFeatureName}} : cette promotion n'appartient pas à votre compte.",
    boostAlreadyActivated: 'Vous avez déjà activé votre {{boostFeatureName}}.',
    boostExpired: 'Votre {{boostFeatureName}} a expiré. Vous ne pouvez plus en profiter.',
    invalidStateForCancellation:
      "Une erreur inattendue s'est produite lors de l'activation de votre {{boostFeatureName}}. Réessayez ou contactez le service client.",
    invalidAggregationFunction:
      "Une erreur inattendue s'est produite lors de l'activation de votre {{boostFeatureName}}. Réessayez ou contactez le service client.",
  },
  boostNotActivatableReasonType: {
    boostExpired: 'Cette promotion a expiré et ne peut plus être activée ({{boostFeatureName}}).',
    boostAlreadyActivated: 'Vous avez déjà activé cette promotion ({{boostFeatureName}}).',
    activeBoostSameType:
      "Vous ne pouvez pas activer cette promotion ({{boostFeatureName}}) parce qu'une autre du même type est déjà active.",
    none: 'Vous ne pouvez pas activer cette promotion ({{boostFeatureName}}). Réessayez plus tard ou contactez le service client.',
  },
  notAllowed: {
    description:
      "Cette page n'est pas disponible pour vous parce que vous ne pouvez pas recevoir de promotions. N'hésitez pas à contacter le service client si vous avez des questions.",
    title: 'Promotions indisponibles pour votre compte',
  },
  cannotParticipateReason: {
    none: 'Vous ne pouvez pas participer à ce boost pour le moment. Réessayez plus tard ou contactez le service client.',
    belowMinimumLoyaltyRank:
      'Votre rang {{loyaltyProgramName}} est trop bas. Il faut au moins le rang {{minimumLoyaltyRankName}} pour profiter de cette promotion ({{boostFeatureName}}).',
  },
  boostWinDetails: {
    errorStateHeader: 'Impossible de charger votre {{boostFeatureName}}',
    errorStateInformationText:
      "Un problème s'est produit lors du chargement de votre {{boostFeatureName}}. Réessayez plus tard ou contactez le service client.",
  },
  optInErrors: {
    userNotFound: 'Votre profil est introuvable. Réessayez plus tard ou contactez le service client.',
    userNotOptIn: "Vous n'avez pas activé la fonctionnalité {{boostsFeatureName}}. Activez-la pour continuer.",
    individualOptInItemNotFound: "Votre {{boostFeatureName}} n'est plus disponible.",
    unsupportedIndividualOptInType: "Ce type de {{boostFeatureName}} n'est pas pris en charge.",
    individualOptInItemNotActive: "Votre {{boostFeatureName}} n'est pas en cours pour le moment. Revenez plus tard.",
    optInDisabled: 'La participation aux {{boostsFeatureName}} est désactivée pour le moment. Réessayez plus tard.',
    userNotAllowedToReceivePromotions: 'Vous ne pouvez pas recevoir de promotions.',
  },
}
