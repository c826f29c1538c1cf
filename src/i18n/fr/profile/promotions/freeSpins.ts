export const freeSpins = {
  playNowButton: 'Jouer',
  spinsTab: 'Tours',
  winsTab: 'Gains',
  winsEmptyStateTitle: 'Pas encore de gains',
  awardedTitle: 'Jouez et gagnez',
  readyToBeClaimedTitle: 'À récupérer',
  claimButton: 'Récupérer',
  spinsExpireLabel: 'Vos tours expirent dans',
  header: 'Mes {{freeSpinsName}}',
  caption:
    "Vos {{freeSpinsName}} sont valables pour un jeu ou pour tous les jeux d'un fournisseur. Jouez et gagnez sans rien dépenser.",
  emptyStateTitle: 'Pas de {{freeSpinsName}}',
  errorStateHeader: 'Impossible de charger vos {{freeSpinsName}}',
  errorStateInformationText:
    "Un problème s'est produit lors du chargement de vos {{freeSpinsName}}. Réessayez plus tard ou contactez le service client.",
  emptyStateDescription:
    'Achetez des {{freeSpinsName}} dans la boutique {{loyaltyProgramName}} pour profiter encore plus de vos jeux.',
  claimSuccessMessage: 'Vous avez récupéré vos {{freeSpinsName}}. Vous pouvez les utiliser.',
  claimErrorMessage: 'Vous ne pouvez pas récupérer vos {{freeSpinsName}} pour le moment. Réessayez plus tard.',
  availableSoonStampLabel: 'Bientôt disponible',
  generalInformationTitle: 'Informations générales',
  timingTitle: 'Période',
  usedLabel: 'Utilisés :',
  spinsValue: '{{numberOfSpinsAwarded}} x {{stakePerSpin}}',
  toActivateBeforeLabel: 'Temps restant pour activer',
  timeLeftLabel: 'Temps restant',
  durationLabel: 'Durée',
  flexibleBudget: 'Budget de {{totalValue}}',
  notAllowed: {
    title: 'Promotions indisponibles pour votre compte',
    description:
      "Cette page n'est pas disponible pour vous parce que vous ne pouvez pas recevoir de promotions. N'hésitez pas à contacter le service client si vous avez des questions.",
  },
  freeSpinsType: {
    freeSpins: {
      stampLabel: '{{freeSpinsName, capitalize}} {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
      caption: 'Valeur : {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
    },
    freeSpinsBonusRounds: {
      stampLabel: '{{freeSpinsTypeBonusRounds, capitalize}}',
      caption: 'Valeur : {{stakePerSpin}}',
    },
    freeChips: {
      stampLabel: '{{freeSpinsTypeFreeChips, capitalize}} {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
      caption: 'Valeur : {{numberOfSpinsAwarded}} x {{stakePerSpin}}',
    },
    countdownFreeSpins: {
      stampLabel: '{{stakePerSpin}} · {{countdownDurationInSeconds}} s',
      caption: 'Tours illimités à {{stakePerSpin}} pendant {{countdownDurationInSeconds}} secondes',
    },
    flexibleFreeSpins: {
      stampLabel: '{{freeSpinsName, capitalize}} : budget de {{totalValue}}',
      caption: 'Valeur : budget de {{totalValue}}',
    },
  },
}
