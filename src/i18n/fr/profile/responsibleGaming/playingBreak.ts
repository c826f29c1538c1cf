export const playingBreak = {
  header: 'Pause de jeu',
  informationText:
    "Gardez le contrôle de votre temps de jeu.\n\nJouer en ligne doit rester un plaisir. Si vous avez l'impression de jouer plus que vous ne pouvez vous le permettre, faites une pause.",
  unknownBreakNote:
    "Nous n'avons pas pu vérifier si vous êtes déjà en pause de jeu. Vous pouvez quand même en commencer une.",
  durationRadioInputLabel: 'Durée',
  durationRequiredErrorMessage: 'Choisissez une durée.',
  customEndDatePickerInputLabel: 'Date de fin au choix',
  customEndDateRequiredErrorMessage: 'Choisissez une date de fin.',
  confirmationTitle: 'Vous êtes sur le point de faire une pause de jeu',
  untilSubtitle: "Jusqu'au {{date}} à {{time}}",
  noCashGamesOrDepositsSubtitle: 'Vous ne pourrez ni jouer en argent réel ni effectuer de dépôt',
  withdrawalAvailableSubtitle: "Vous pourrez toujours retirer de l'argent",
  customEndDateOptionLabel: 'Date de fin au choix',
  customEndDatePickerPlaceholder: 'JJ/MM/AAAA',
  reasonTypePickerInputLabel: 'Raison',
  confirmationReasonTextInputLabel: 'Description',
  confirmationReasonTextInputPlaceholder: 'Dites-nous pourquoi vous voulez faire une pause',
  confirmationReasonRequiredErrorMessage: 'Saisissez une description.',
  confirmButton: 'Confirmer la pause de jeu',
  cancelButton: 'Annuler',
  confirmFormSheetTitle: 'Faire une pause de jeu ?',
  confirmFormSheetDescription: "Êtes-vous sûr de vouloir faire une pause de jeu jusqu'au {{date}} ?",
  confirmFormSheetYesButton: 'Oui',
  confirmFormSheetNoButton: 'Non',
  playingBreakSuccessMessage: 'Votre pause de jeu a commencé.',
  cancellationDescription:
    "Vous êtes en pause de jeu et vous ne pourrez pas jouer avant le {{date}} à {{time}}.\n\nVotre pause se termine dans {{duration}}.\n\nSi vous pensez qu'il s'agit d'une erreur, envoyez la demande d'annulation ci-dessous. Un collaborateur l'examinera dans les 24 heures.",
  cancellationReasonTextInputLabel: 'Raison',
  cancellationReasonTextInputPlaceholder: 'Dites-nous pourquoi vous voulez annuler votre pause de jeu',
  cancellationReasonRequiredErrorMessage: 'Saisissez une raison.',
  requestCancellationButton: "Demander l'annulation",
  playingBreakCancellationSuccessMessage: "Votre demande d'annulation de la pause de jeu a été envoyée.",
  playingBreakUserOptionReasonType: {
    other: { optionLabel: 'Autre', informationMessage: '' },
    discontent: {
      optionLabel: 'Je ne suis pas satisfait',
      informationMessage:
        'Aidez-nous à nous améliorer. Contactez le service client et dites-nous ce que vous pensez : nous tenons compte de votre avis.',
    },
    unfair: {
      optionLabel: "Je n'ai pas de chance équitable de gagner",
      informationMessage:
        'Nous respectons entièrement la législation locale sur les jeux de hasard, nous sommes contrôlés chaque année et nous garantissons un jeu équitable. Contactez le service client si vous avez des questions.',
    },
    feelingUnwell: {
      optionLabel: 'Je ne me sens pas bien',
      informationMessage:
        "Il est bon de faire une pause de temps en temps. Le jeu doit rester un plaisir. Contactez le service client si vous voulez en parler, et consultez la rubrique sur le jeu responsable de notre centre d'aide.",
    },
    prevention: {
      optionLabel: 'Je veux faire une pause préventive',
      informationMessage:
        'Jouez toujours de manière responsable. Pensez aussi à abaisser vos limites. Contactez le service client si vous avez des questions.',
    },
    inactive: {
      optionLabel: 'Je suis inactif',
      informationMessage: 'Vous pouvez toujours revenir plus tard et réactiver votre profil.',
    },
    competitor: {
      optionLabel: 'Je préfère un autre opérateur',
      informationMessage: "Merci de nous l'avoir dit.",
    },
  },
  playingBreakCancellationStatus: {
    none: {
      title: 'Vous êtes en pause de jeu',
      description: 'Vous ne pourrez pas jouer avant le <0>{{date}} à {{time}}</0>.',
    },
    requested: {
      title: 'Annulation demandée',
      description:
        "Vous avez demandé l'annulation de votre pause de jeu. Attendez notre réponse. D'ici là, votre pause reste active. Elle se termine le <0>{{date}} à {{time}}</0>.",
    },
    approved: {
      title: 'Annulation approuvée',
      description:
        "Votre demande a été approuvée, mais une période d'attente s'applique avant la levée de votre pause de jeu. Elle sera levée le <0>{{date}} à {{time}}</0>.",
    },
    declined: {
      title: 'Annulation refusée',
      description:
        "Votre demande d'annulation de la pause de jeu a été refusée. Vous ne pourrez pas jouer avant le <0>{{date}} à {{time}}</0>.",
    },
  },
  notAllowedToCancelReasonType: {
    none: 'Aucune',
    noActivePlayingBreak: "Il n'y a pas de pause de jeu active à annuler.",
    durationShorterThanRegulatorThreshold:
      "Vous ne pouvez pas annuler cette pause de jeu parce qu'elle dure moins de 6 mois.",
    nonCancellableReason: 'Ce type de pause de jeu ne peut pas être annulé.',
  },
  notAllowedToCancelReason: { noteTitle: 'À noter :' },
}
