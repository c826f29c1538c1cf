import { depositBonus } from './depositBonus'
import { depositStartedErrorReason } from './depositStartedErrorReason'
import { paymentMethod } from './paymentMethod'

const storedDetails =
  "Lorsque vous activez les paiements en un clic, vos coordonnées de paiement sont enregistrées de façon sécurisée : vos prochains dépôts ne demandent plus qu'un clic, sans autre authentification."
const ownAccount =
  "C'est à vous de veiller à effectuer vos dépôts en un clic depuis votre propre compte bancaire. Les retraits vont uniquement vers ce même compte."

export const deposit = {
  usePreviousCardCheckboxInputLabel: 'Utiliser mon compte bancaire précédent',
  methodSelectionScreenTitle: 'Dépôt',
  lastDepositMethodHeader: 'Dernier moyen de dépôt',
  quickDepositButton: 'Dépôt rapide',
  editAmountButtonAccessibilityLabel: 'Modifier le montant du dépôt',
  depositLimitReachedNoteDescription: 'Vous avez atteint votre limite de dépôt.',
  depositLimitReachedNoteButton: 'Voir vos limites',
  depositLimitReachedWithAmountNoteDescription:
    'Vous avez atteint votre limite de dépôt. Vous pourrez déposer {{amount}} à partir du {{dateTime}}.',
  depositNotAllowedNoteDescription:
    "Vous ne pouvez pas effectuer de dépôt pour le moment. Contactez le service client si vous pensez qu'il s'agit d'une erreur.",
  depositNotAllowedNoteButton: 'Contacter le service client',
  netDepositLimitReachedNoteDescription: 'Vous avez atteint votre limite de dépôt net.',
  netDepositLimitReachedNoteButton: 'Voir vos limites',
  balanceLimitReachedNoteDescription: 'Vous avez atteint votre limite de solde.',
  balanceLimitReachedNoteButton: 'Modifier la limite de solde',
  balanceLimitReachedNoteDescriptionBlocksPlay:
    'Vous avez atteint votre limite de solde. Pour continuer à jouer, vous devez demander un retrait.',
  balanceLimitReachedNoteButtonBlocksPlay: 'Demander un retrait',
  netDepositLimitInfo: {
    header: 'Limite de dépôt net',
    errorStateHeader: 'Impossible de charger la limite de dépôt net',
    errorStateInformationText:
      "Un problème s'est produit lors du chargement de la limite de dépôt net. Réessayez plus tard ou contactez le service client si le problème persiste.",
  },
  paymentMethod,
  depositNotAllowedReason: {
    closedLoopCheckBalance:
      "Votre solde actuel, déposé via {{lastPaymentMethod}}, ne peut pas être combiné avec un autre moyen de paiement. Continuez à déposer de cette façon ou retirez d'abord l'argent.",
    closedLoopCheckMethod:
      "Ce moyen de paiement ne peut pas être combiné avec votre solde actuel, déposé via {{lastPaymentMethod}}. Retirez d'abord l'argent ou choisissez un moyen de paiement sans cette restriction.",
    mainAccountNotConfigured: "Votre compte bancaire principal n'est pas défini. Consultez vos paramètres.",
    dailyUsesPaymentMethodLimitExceeded:
      "Vous avez atteint le nombre maximum d'utilisations de ce moyen de paiement pour aujourd'hui.",
    mainAccountNotVerified:
      "Votre compte bancaire principal n'est pas vérifié. Effectuez votre premier dépôt avec iDEAL pour le vérifier.",
  },
  unknownLastPaymentMethod: 'une source inconnue',
  amountSelectionScreenTitle: 'Choisissez un montant',
  methodDepositHeader: 'Dépôt via {{methodName}}',
  paymentMethodHeader: 'Moyen de paiement',
  changeMethodButton: 'Changer de moyen',
  otherDepositMethodsHeader: 'Autres moyens de dépôt',
  oneClickDepositHeader: 'Dépôt en un clic',
  fastAndEasyStamp: 'Rapide et facile',
  preferDepositingInPersonLabel: 'Vous préférez déposer sur place ?',
  findACasinoLink: 'Trouver un casino',
  amountInput: {
    inputAccessibilityLabel: 'Montant du dépôt',
    decreaseAmountAccessibilityLabel: 'Diminuer le montant',
    increaseAmountAccessibilityLabel: 'Augmenter le montant',
  },
  codeTextInputLabel: 'Code',
  verificationCodeTextInputLabel: 'Code de vérification',
  walletIdTextInputLabel: 'Identifiant du portefeuille',
  amountHeader: 'Montant',
  spainStaticBankTransfer: {
    recipientLabel: 'Bénéficiaire',
    ibanLabel: 'IBAN (numéro de compte bancaire)',
    copySuccess: 'Copié dans le presse-papiers : {{text}}',
    copyError: 'La copie dans le presse-papiers a échoué.',
    descriptionLabel: 'Communication',
    bankTransferDetailsHeader: 'Données du virement',
    transferInstructions: 'Virez le montant de votre choix depuis votre compte bancaire vers :',
    copyButtonAccessibilityLabel: 'Copier dans le presse-papiers : {{label}}',
    noteTitle: 'À noter :',
    noteUsername:
      "Indiquez votre <b>nom d'utilisateur</b> et votre <b>numéro d'identification</b> dans la communication du virement, pour que nous puissions le traiter plus vite.",
    noteMinimumAmount: "Le montant minimum d'un virement est de <b>10 €</b>.",
    noteNotInstant: "Ce dépôt n'est pas instantané. Les virements reçus en semaine sont crédités le lendemain.",
    noteWeekends: 'Les virements effectués le week-end ou un jour férié sont crédités le jour ouvrable suivant.',
    noteOwnAccount: "Votre compte sera bloqué si vous payez avec un moyen de paiement appartenant à quelqu'un d'autre.",
    depositLimitLeftRowLabel: 'Reste avant votre limite de dépôt {{period, lowercase}}',
  },
  amountPlaceholder: 'Montant',
  depositButton: 'Déposer',
  amountValidation: {
    required: 'Choisissez le montant que vous voulez déposer',
    minimumDepositAmount: 'Le dépôt minimum est de {{amount}}',
    depositLimit:
      'Vous pouvez déposer au maximum {{amount}} en raison de votre limite de dépôt {{period}}. <a>Modifier votre limite de dépôt</a>',
    netDepositLimit: 'Vous pouvez déposer au maximum {{amount}} en raison de votre limite de dépôt net {{period}}',
    balanceLimit: "Vous pouvez déposer au maximum {{amount}} avant d'atteindre votre limite de solde",
    maximumDepositAmount: 'Le dépôt maximum est de {{amount}}',
  },
  depositStartedErrorReason,
  bankAccountVerificationRequiredNoteTitle: 'Vérification du compte bancaire requise',
  bankAccountVerificationRequiredNoteBody:
    "Le compte bancaire choisi n'est pas encore vérifié. Vérifiez-le pour utiliser les paiements en un clic.",
  verifyBankAccountButton: 'Vérifier',
  depositNotAllowedTitle: 'Votre dépôt ne peut pas être traité',
  bankAccountUnverifiedConfirmButton: 'Vérifier mon compte bancaire',
  paymentCredentialsUnverifiedConfirmButton: 'Consulter mes coordonnées',
  bankAccountUnverifiedCancelButton: 'Annuler',
  processOneClickPaymentButton: 'Dépôt en un clic',
  activateOneClickButton: 'Activer les paiements en un clic',
  makeFirstDepositButton: 'Effectuer un premier dépôt',
  oneClickPaymentHeader: 'Paiements en un clic',
  oneClickPaymentInfoButtonAccessibilityLabel: 'En savoir plus sur les paiements en un clic',
  oneClickPaymentInfoSheetBody: storedDetails,
  oneClickPaymentInfoSheetActiveBody:
    'Vos coordonnées de paiement sont enregistrées de façon sécurisée pour les paiements en un clic, sans autre authentification. <b>À noter :</b> les dépôts doivent venir de votre propre compte bancaire. Pour votre sécurité, les retraits vont uniquement vers ce même compte.',
  chooseAccountHeader: 'Choisissez un compte',
  bankAccountNumberTextInputLabel: 'Numéro de compte bancaire',
  otherBankAccountLabel: 'Un autre compte bancaire',
  activateOneClickErrorMessage:
    'Vous ne pouvez pas ajouter de nouvelles coordonnées de paiement maintenant, car ce moyen de paiement ne peut pas être combiné avec un autre. Réactivez les paiements en un clic pour les utiliser à nouveau.',
  activateOneClickNoteTitle: 'À noter',
  oneClickOwnAccountNoteBody: ownAccount,
  oneClickNewAccountNoteBody: 'Vous devez réactiver les paiements en un clic pour votre nouveau compte bancaire.',
  oneClickDetailsKeptLabel: 'Vos coordonnées de paiement sont enregistrées pour les dépôts en un clic.',
  oneClickNoteBody: `${storedDetails} <b>À noter\u00a0:</b> ${ownAccount}`,
  depositBonus,
  bonusSelectionScreenTitle: 'Bonus',
  header: "Déposez de l'argent sur votre compte",
}
