export const closeAccount = {
  depositLimitCardTitle: 'Einzahlungslimit',
  depositLimitCardDescription: 'Lege ein Einzahlungslimit fest, um deine Ausgaben im Griff zu behalten.',
  depositLimitCardButton: 'Einzahlungslimit festlegen',
  playingBreakCardTitle: 'Spielpause',
  playingBreakCardDescription: 'Wähle, wie lange du den Zugang zu deinem Konto sperren möchtest.',
  playingBreakCardButton: 'Spielpause einlegen',
  bulletList: {
    loyalty: 'Du verlierst deinen Treuestatus.',
    login: 'Du kannst dich mit diesem Konto nicht mehr einloggen.',
    balance: 'Du verlierst das gesamte Geld, das noch auf deinem Konto ist.',
    transactionHistory: 'Du verlierst deinen Transaktionsverlauf.',
    registration: 'Um wieder bei uns zu spielen, brauchst du ein neues Konto.',
  },
  withdrawBalanceInformationText:
    'Sobald das Konto geschlossen ist, kommst du nicht mehr an das Geld heran, das noch darauf ist. Wir raten dir dringend, <a>das gesamte Restguthaben auszuzahlen</a>, bevor du das Konto schließt. <strong>Dein Konto kann nicht wiederhergestellt oder reaktiviert werden</strong>. Überleg es dir also gut.',
  subtitle: 'Du bist dabei, dein Konto zu schließen!',
  description:
    'Möchtest du es dir lieber noch einmal überlegen? Diese zwei Möglichkeiten helfen dir vielleicht mehr, als dein Konto zu schließen:',
  confirmationSentence: 'Ich möchte mein Konto schließen',
  confirmationInformationText:
    'Gib unten „{{confirmationSentence}}“ ein, um zu bestätigen, dass du dein Konto schließen möchtest. Das gilt sofort, und du kannst dich danach nicht mehr einloggen.',
  confirmationSentenceInputLabel: 'Bestätigung',
  closeAccountButton: 'Mein Konto schließen',
  keepMyAccountOpenButton: 'Mein Konto behalten',
  contactSupportButton: 'Konto über den Support schließen',
  closeAccountSuccessMessage: 'Dein Konto wurde geschlossen.',
  confirmationSentenceRequiredErrorMessage: 'Gib den Satz zur Bestätigung ein',
  confirmationSentenceNotMatchedErrorMessage: 'Deine Bestätigung muss genau so lauten: „{{confirmationSentence}}“',
} as const
