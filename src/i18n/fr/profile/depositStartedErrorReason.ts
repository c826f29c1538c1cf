export const depositStartedErrorReason = {
  amlLimit: "Votre dépôt ne peut pas être traité en raison des règles contre le blanchiment d'argent.",
  DGOJ: {
    amlLimit: 'Vous avez dépassé le dépôt maximum de 150 €. Pour déposer plus, vérifiez votre identité <1>ici</1>.',
  },
  balanceLimit: "Votre dépôt ne peut pas être traité parce qu'il dépasserait votre limite de solde.",
  blockedByAuthority: "Votre dépôt ne peut pas être traité parce qu'il a été bloqué par les autorités.",
  closedLoopCheckBalance:
    "Votre solde actuel, déposé via {{lastPaymentMethod}}, ne peut pas être combiné avec un autre moyen de paiement. Continuez à déposer de cette façon ou retirez d'abord l'argent.",
  closedLoopCheckMethod:
    "Ce moyen de paiement ne peut pas être combiné avec votre solde actuel, déposé via {{lastPaymentMethod}}. Retirez d'abord l'argent ou choisissez un moyen de paiement sans cette restriction.",
  dailyLimitExceeded:
    "Votre dépôt ne peut pas être traité parce qu'il dépasse votre limite quotidienne. <0>Voir vos limites</0>",
  generalValidationError: 'Votre dépôt ne peut pas être traité parce que certaines données ne sont pas valides.',
  incorrectCredentials: 'Votre dépôt ne peut pas être traité parce que les données saisies sont incorrectes.',
  initFailed: "Votre dépôt ne peut pas être traité parce qu'il n'a pas pu être démarré.",
  mainAccountNotConfigured:
    "Votre dépôt ne peut pas être traité parce que votre compte bancaire principal n'est pas défini.",
  mainAccountNotVerified:
    "Votre dépôt ne peut pas être traité parce que votre compte bancaire principal n'est pas vérifié.",
  maxDailyLimitExceeded: "Votre dépôt ne peut pas être traité parce qu'il dépasse la limite quotidienne maximum.",
  maxMonthlyLimitExceeded: "Votre dépôt ne peut pas être traité parce qu'il dépasse la limite mensuelle maximum.",
  maxWeeklyLimitExceeded: "Votre dépôt ne peut pas être traité parce qu'il dépasse la limite hebdomadaire maximum.",
  minAmount: "Votre dépôt ne peut pas être traité parce qu'il est inférieur au montant minimum.",
  maxAmount: "Votre dépôt ne peut pas être traité parce qu'il est supérieur au montant maximum.",
  monthlyLimitExceeded:
    "Votre dépôt ne peut pas être traité parce qu'il dépasse votre limite mensuelle. <0>Voir vos limites</0>",
  paymentMethodDisabled: "Votre dépôt ne peut pas être traité parce que ce moyen de paiement n'est pas disponible.",
  paymentMethodIdMissing: "Votre dépôt ne peut pas être traité parce qu'aucun moyen de paiement n'a été choisi.",
  paymentMethodNotFound:
    'Votre dépôt ne peut pas être traité parce que le moyen de paiement choisi est introuvable ou indisponible.',
  unverifiedAccountLimitExceeded:
    "Votre dépôt ne peut pas être traité parce qu'il dépasse la limite de dépôt des comptes non vérifiés.",
  voucherUsed: 'Votre dépôt ne peut pas être traité parce que ce bon de jeu a déjà été utilisé.',
  voucherExpired: 'Votre dépôt ne peut pas être traité parce que ce bon de jeu a expiré.',
  walletIdMissing: "Votre dépôt ne peut pas être traité parce que l'identifiant du portefeuille manque.",
  walletVerificationCodeInvalid:
    "Votre dépôt ne peut pas être traité parce que le code de vérification n'est pas valide.",
  weeklyLimitExceeded:
    "Votre dépôt ne peut pas être traité parce qu'il dépasse votre limite hebdomadaire. <0>Voir vos limites</0>",
  maxWeeklyFinancialVerificationRequiredExceeded:
    "Votre dépôt ne peut pas être traité parce qu'il dépasse le dépôt hebdomadaire maximum sans vérification financière. Vérifiez votre situation financière sous Vérifications, dans les paramètres de votre compte.",
  dailyNetDepositLimitExceeded:
    "Votre dépôt ne peut pas être traité parce qu'il dépasse votre limite de dépôt net quotidienne.",
  weeklyNetDepositLimitExceeded:
    "Votre dépôt ne peut pas être traité parce qu'il dépasse votre limite de dépôt net hebdomadaire.",
  monthlyNetDepositLimitExceeded:
    "Votre dépôt ne peut pas être traité parce qu'il dépasse votre limite de dépôt net mensuelle.",
  dailyPaymentMethodLimitExceeded:
    "Votre dépôt ne peut pas être traité parce qu'il dépasse la limite quotidienne de ce moyen de paiement.",
  weeklyPaymentMethodLimitExceeded:
    "Votre dépôt ne peut pas être traité parce qu'il dépasse la limite hebdomadaire de ce moyen de paiement.",
  monthlyPaymentMethodLimitExceeded:
    "Votre dépôt ne peut pas être traité parce qu'il dépasse la limite mensuelle de ce moyen de paiement.",
  dailyUsesPaymentMethodLimitExceeded:
    "Vous avez atteint le nombre maximum d'utilisations de ce moyen de paiement pour aujourd'hui.",
  underInvestigation: "Votre dépôt ne peut pas être traité parce que votre compte fait l'objet d'une enquête.",
  suspended: 'Votre dépôt ne peut pas être traité parce que votre compte est suspendu.',
  credentialsNotVerified: "Votre dépôt ne peut pas être traité parce que votre compte bancaire n'est pas vérifié.",
}
