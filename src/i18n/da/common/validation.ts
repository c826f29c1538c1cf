export const validation = {
  accountHolder: {
    required: 'Indtast kontohaverens navn',
  },
  bankAccountNumber: {
    required: 'Indtast dit bankkontonummer',
    valid: 'Indtast et gyldigt bankkontonummer',
    unique: 'Du har allerede tilføjet denne bankkonto',
  },
  betAmount: {
    valid: 'Indtast et gyldigt beløb',
    positive: 'Indtast et beløb over 0',
  },
  cardNumber: {
    required: 'Indtast dit kortnummer',
  },
  casino: {
    required: 'Vælg et casino',
  },
  city: {
    required: 'Indtast din by',
  },
  code: {
    required: 'Indtast din kode',
  },
  countryResidenceCode: {
    required: 'Vælg dit bopælsland',
  },
  email: {
    required: 'Indtast din e-mailadresse',
    valid: 'Indtast en gyldig e-mailadresse',
    maxLength: 'E-mailadressen er for lang',
  },
  expirationDate: {
    required: 'Indtast udløbsdatoen',
  },
  houseNumber: {
    required: 'Indtast dit husnummer',
  },
  maxMultiplier: {
    valid: 'Indtast et gyldigt tal',
    positive: 'Indtast et tal over 0',
    integersOnly: 'Indtast et helt tal',
  },
  password: {
    required: 'Indtast din adgangskode',
    minLength: 'Adgangskoden er for kort',
    valid: 'Brug store og små bogstaver, et tal og et symbol',
  },
  passwordConfirm: {
    required: 'Indtast din adgangskode igen',
    match: 'Adgangskoderne skal være ens',
  },
  paymentCredential: {
    required: 'Vælg dine betalingsoplysninger',
  },
  postalCode: {
    required: 'Indtast dit postnummer',
    valid: 'Indtast et gyldigt postnummer',
    maxLength: 'Postnummeret er for langt',
  },
  province: {
    required: 'Vælg din provins',
  },
  reason: {
    required: 'Indtast en årsag',
    maxLength: 'Brug højst {{maxLength}} tegn',
  },
  street: {
    required: 'Indtast din vej',
  },
  taxRegime: {
    required: 'Vælg din skatteordning',
  },
  telephoneNumber: {
    required: 'Indtast dit telefonnummer',
    valid: 'Indtast et gyldigt telefonnummer',
    alreadyUsed: 'Telefonnummeret er allerede i brug',
  },
  username: {
    required: 'Indtast dit brugernavn',
    valid: 'Brugernavnet indeholder tegn, der ikke er tilladt',
    maxLength: 'Brug højst {{maxLength}} tegn',
  },
  verificationCode: {
    required: 'Indtast din verificeringskode',
  },
  walletId: {
    required: 'Indtast dit wallet-id',
  },
}
