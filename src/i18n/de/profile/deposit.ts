import { depositBonus } from './depositBonus'
import { depositStartedErrorReason } from './depositStartedErrorReason'
import { paymentMethod } from './paymentMethod'

const storedDetails =
  'Wenn du Ein-Klick-Zahlungen aktivierst, werden deine Zahlungsdaten sicher gespeichert. Für deine nächsten Einzahlungen reicht dann ein einziger Klick, ohne weitere Authentifizierung.'
const ownAccount =
  'Du bist dafür verantwortlich, dass Ein-Klick-Einzahlungen von deinem eigenen Bankkonto kommen. Auszahlungen gehen nur auf dasselbe Bankkonto.'

export const deposit = {
  usePreviousCardCheckboxInputLabel: 'Mein bisheriges Bankkonto verwenden',
  methodSelectionScreenTitle: 'Einzahlen',
  lastDepositMethodHeader: 'Letzte Einzahlungsmethode',
  quickDepositButton: 'Schnelleinzahlung',
  editAmountButtonAccessibilityLabel: 'Einzahlungsbetrag ändern',
  depositLimitReachedNoteDescription: 'Du hast dein Einzahlungslimit erreicht.',
  depositLimitReachedNoteButton: 'Limits ansehen',
  depositLimitReachedWithAmountNoteDescription:
    'Du hast dein Einzahlungslimit erreicht. Ab {{dateTime}} kannst du wieder {{amount}} einzahlen.',
  depositNotAllowedNoteDescription:
    'Du kannst zurzeit nicht einzahlen. Wende dich an den Support, wenn du das für einen Fehler hältst.',
  depositNotAllowedNoteButton: 'Support kontaktieren',
  netDepositLimitReachedNoteDescription: 'Du hast dein Netto-Einzahlungslimit erreicht.',
  netDepositLimitReachedNoteButton: 'Limits ansehen',
  balanceLimitReachedNoteDescription: 'Du hast dein Guthabenlimit erreicht.',
  balanceLimitReachedNoteButton: 'Guthabenlimit ändern',
  balanceLimitReachedNoteDescriptionBlocksPlay:
    'Du hast dein Guthabenlimit erreicht. Um weiterzuspielen, musst du eine Auszahlung beantragen.',
  balanceLimitReachedNoteButtonBlocksPlay: 'Auszahlung beantragen',
  netDepositLimitInfo: {
    header: 'Netto-Einzahlungslimit',
    errorStateHeader: 'Netto-Einzahlungslimit konnte nicht geladen werden',
    errorStateInformationText:
      'Beim Laden des Netto-Einzahlungslimits ist etwas schiefgelaufen. Versuch es später noch einmal oder wende dich an den Support, wenn das Problem weiter besteht.',
  },
  paymentMethod,
  depositNotAllowedReason: {
    closedLoopCheckBalance:
      'Dein aktuelles Guthaben stammt von {{lastPaymentMethod}} und darf nur auf demselben Weg ausgezahlt werden. Zahle weiter mit dieser Methode ein oder lass dir das Geld zuerst auszahlen.',
    closedLoopCheckMethod:
      'Geld aus dieser Methode darf nur auf demselben Weg ausgezahlt werden, dein aktuelles Guthaben stammt aber von {{lastPaymentMethod}}. Lass dir das Geld zuerst auszahlen oder wähle eine Methode ohne diese Einschränkung.',
    mainAccountNotConfigured: 'Du hast noch kein Standardkonto festgelegt. Prüfe deine Einstellungen.',
    dailyUsesPaymentMethodLimitExceeded: 'Du hast für heute die Höchstzahl an Nutzungen dieser Methode erreicht.',
    mainAccountNotVerified:
      'Dein Standardkonto ist nicht verifiziert. Mach deine erste Einzahlung mit iDEAL, um es zu verifizieren.',
  },
  unknownLastPaymentMethod: 'einer unbekannten Quelle',
  amountSelectionScreenTitle: 'Betrag wählen',
  methodDepositHeader: 'Einzahlung mit {{methodName}}',
  paymentMethodHeader: 'Zahlungsmethode',
  changeMethodButton: 'Methode ändern',
  otherDepositMethodsHeader: 'Weitere Einzahlungsmethoden',
  oneClickDepositHeader: 'Ein-Klick-Einzahlung',
  fastAndEasyStamp: 'Schnell und einfach',
  preferDepositingInPersonLabel: 'Möchtest du lieber vor Ort einzahlen?',
  findACasinoLink: 'Casino finden',
  amountInput: {
    inputAccessibilityLabel: 'Einzahlungsbetrag',
    decreaseAmountAccessibilityLabel: 'Betrag verringern',
    increaseAmountAccessibilityLabel: 'Betrag erhöhen',
  },
  codeTextInputLabel: 'Code',
  verificationCodeTextInputLabel: 'Bestätigungscode',
  walletIdTextInputLabel: 'Wallet-ID',
  amountHeader: 'Betrag',
  spainStaticBankTransfer: {
    recipientLabel: 'Empfänger',
    ibanLabel: 'IBAN (Kontonummer)',
    copySuccess: '{{text}} wurde in deine Zwischenablage kopiert.',
    copyError: 'Das Kopieren in deine Zwischenablage hat nicht geklappt.',
    descriptionLabel: 'Verwendungszweck',
    bankTransferDetailsHeader: 'Überweisungsdaten',
    transferInstructions: 'Überweise den gewünschten Betrag von deinem Bankkonto an:',
    copyButtonAccessibilityLabel: '{{label}} in die Zwischenablage kopieren',
    noteTitle: 'Hinweis:',
    noteUsername:
      'Gib im Verwendungszweck deinen <b>Benutzernamen</b> und deine <b>Ausweisnummer</b> an, damit wir die Überweisung schneller bearbeiten können.',
    noteMinimumAmount: 'Der Mindestbetrag für eine Überweisung beträgt <b>10 €</b>.',
    noteNotInstant:
      'Diese Einzahlung wird nicht sofort gutgeschrieben. Überweisungen, die unter der Woche eingehen, werden am nächsten Tag gutgeschrieben.',
    noteWeekends: 'Überweisungen am Wochenende oder an Feiertagen werden am nächsten Werktag gutgeschrieben.',
    noteOwnAccount: 'Dein Konto wird gesperrt, wenn du mit einer Methode zahlst, die jemand anderem gehört.',
    depositLimitLeftRowLabel: 'Rest deines {{period, lowercase}}en Einzahlungslimits',
  },
  amountPlaceholder: 'Betrag',
  depositButton: 'Einzahlen',
  amountValidation: {
    required: 'Wähle den Betrag, den du einzahlen möchtest',
    minimumDepositAmount: 'Du musst mindestens {{amount}} einzahlen',
    depositLimit:
      'Wegen deines {{period}}en Einzahlungslimits kannst du höchstens {{amount}} einzahlen. <a>Einzahlungslimit ändern</a>',
    netDepositLimit: 'Wegen deines {{period}}en Netto-Einzahlungslimits kannst du höchstens {{amount}} einzahlen',
    balanceLimit: 'Bis zu deinem Guthabenlimit kannst du höchstens {{amount}} einzahlen',
    maximumDepositAmount: 'Du kannst höchstens {{amount}} einzahlen',
  },
  depositStartedErrorReason,
  bankAccountVerificationRequiredNoteTitle: 'Verifizierung des Bankkontos erforderlich',
  bankAccountVerificationRequiredNoteBody:
    'Das gewählte Bankkonto ist noch nicht verifiziert. Verifiziere es, um Ein-Klick-Zahlungen zu nutzen.',
  verifyBankAccountButton: 'Jetzt verifizieren',
  depositNotAllowedTitle: 'Deine Einzahlung ist nicht möglich',
  bankAccountUnverifiedConfirmButton: 'Mein Bankkonto verifizieren',
  paymentCredentialsUnverifiedConfirmButton: 'Meine Zahlungsdaten prüfen',
  bankAccountUnverifiedCancelButton: 'Abbrechen',
  processOneClickPaymentButton: 'Ein-Klick-Einzahlung',
  activateOneClickButton: 'Ein-Klick-Zahlungen aktivieren',
  makeFirstDepositButton: 'Erste Einzahlung machen',
  oneClickPaymentHeader: 'Ein-Klick-Zahlungen',
  oneClickPaymentInfoButtonAccessibilityLabel: 'Mehr über Ein-Klick-Zahlungen',
  oneClickPaymentInfoSheetBody: storedDetails,
  oneClickPaymentInfoSheetActiveBody:
    'Deine Zahlungsdaten sind für Ein-Klick-Zahlungen ohne weitere Authentifizierung sicher gespeichert. <b>Hinweis:</b> Einzahlungen müssen von deinem eigenen Bankkonto kommen. Zu deiner Sicherheit gehen Auszahlungen nur auf dasselbe Bankkonto.',
  chooseAccountHeader: 'Bankkonto wählen',
  bankAccountNumberTextInputLabel: 'Kontonummer',
  otherBankAccountLabel: 'Anderes Bankkonto',
  activateOneClickErrorMessage:
    'Du kannst jetzt keine neuen Zahlungsdaten hinzufügen, weil Geld aus dieser Methode nur auf demselben Weg ausgezahlt werden darf. Aktiviere Ein-Klick-Zahlungen erneut, um sie wieder zu nutzen.',
  activateOneClickNoteTitle: 'Hinweis',
  oneClickOwnAccountNoteBody: ownAccount,
  oneClickNewAccountNoteBody: 'Für dein neues Bankkonto musst du Ein-Klick-Zahlungen erneut aktivieren.',
  oneClickDetailsKeptLabel: 'Deine Zahlungsdaten werden für Ein-Klick-Einzahlungen gespeichert.',
  oneClickNoteBody: `${storedDetails} <b>Hinweis:</b> ${ownAccount}`,
  depositBonus,
  bonusSelectionScreenTitle: 'Boni',
  header: 'Geld auf dein Konto einzahlen',
} as const
