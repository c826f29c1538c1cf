export const validation = {
  accountHolder: {
    required: 'Gib den Namen des Kontoinhabers ein',
  },
  bankAccountNumber: {
    required: 'Gib deine Kontonummer ein',
    valid: 'Gib eine gültige Kontonummer ein',
    unique: 'Du hast dieses Bankkonto bereits hinzugefügt',
  },
  betAmount: {
    valid: 'Gib einen gültigen Betrag ein',
    positive: 'Gib einen Betrag über 0 ein',
  },
  cardNumber: {
    required: 'Gib deine Kartennummer ein',
  },
  casino: {
    required: 'Wähle ein Casino',
  },
  city: {
    required: 'Gib deinen Ort ein',
  },
  code: {
    required: 'Gib deinen Code ein',
  },
  countryResidenceCode: {
    required: 'Wähle dein Wohnsitzland',
  },
  email: {
    required: 'Gib deine E-Mail-Adresse ein',
    valid: 'Gib eine gültige E-Mail-Adresse ein',
    maxLength: 'Diese E-Mail-Adresse ist zu lang',
  },
  expirationDate: {
    required: 'Gib das Ablaufdatum ein',
  },
  houseNumber: {
    required: 'Gib deine Hausnummer ein',
  },
  maxMultiplier: {
    valid: 'Gib eine gültige Zahl ein',
    positive: 'Gib eine Zahl über 0 ein',
    integersOnly: 'Gib eine ganze Zahl ein',
  },
  password: {
    required: 'Gib dein Passwort ein',
    minLength: 'Dieses Passwort ist zu kurz',
    valid: 'Verwende Groß- und Kleinbuchstaben, eine Ziffer und ein Sonderzeichen',
  },
  passwordConfirm: {
    required: 'Gib dein Passwort noch einmal ein',
    match: 'Die Passwörter müssen übereinstimmen',
  },
  paymentCredential: {
    required: 'Wähle deine Zahlungsdaten',
  },
  postalCode: {
    required: 'Gib deine Postleitzahl ein',
    valid: 'Gib eine gültige Postleitzahl ein',
    maxLength: 'Diese Postleitzahl ist zu lang',
  },
  province: {
    required: 'Wähle deine Provinz',
  },
  reason: {
    required: 'Gib einen Grund ein',
    maxLength: 'Verwende höchstens {{maxLength}} Zeichen',
  },
  street: {
    required: 'Gib deine Straße ein',
  },
  taxRegime: {
    required: 'Wähle dein Steuergebiet',
  },
  telephoneNumber: {
    required: 'Gib deine Telefonnummer ein',
    valid: 'Gib eine gültige Telefonnummer ein',
    alreadyUsed: 'Diese Telefonnummer wird bereits verwendet',
  },
  username: {
    required: 'Gib deinen Benutzernamen ein',
    valid: 'Dieser Benutzername enthält unzulässige Zeichen',
    maxLength: 'Verwende höchstens {{maxLength}} Zeichen',
  },
  verificationCode: {
    required: 'Gib deinen Bestätigungscode ein',
  },
  walletId: {
    required: 'Gib deine Wallet-ID ein',
  },
} as const
