export const validation = {
  accountHolder: {
    required: 'Vul de naam van de rekeninghouder in',
  },
  bankAccountNumber: {
    required: 'Vul je rekeningnummer in',
    valid: 'Vul een geldig rekeningnummer in',
    unique: 'Je hebt deze bankrekening al toegevoegd',
  },
  betAmount: {
    valid: 'Vul een geldig bedrag in',
    positive: 'Vul een bedrag hoger dan 0 in',
  },
  cardNumber: {
    required: 'Vul je kaartnummer in',
  },
  casino: {
    required: 'Kies een casino',
  },
  city: {
    required: 'Vul je woonplaats in',
  },
  code: {
    required: 'Vul je code in',
  },
  countryResidenceCode: {
    required: 'Kies het land waar je woont',
  },
  email: {
    required: 'Vul je e-mailadres in',
    valid: 'Vul een geldig e-mailadres in',
    maxLength: 'Dit e-mailadres is te lang',
  },
  expirationDate: {
    required: 'Vul de vervaldatum in',
  },
  houseNumber: {
    required: 'Vul je huisnummer in',
  },
  maxMultiplier: {
    valid: 'Vul een geldig getal in',
    positive: 'Vul een getal hoger dan 0 in',
    integersOnly: 'Vul een geheel getal in',
  },
  password: {
    required: 'Vul je wachtwoord in',
    minLength: 'Dit wachtwoord is te kort',
    valid: 'Gebruik hoofdletters, kleine letters, een cijfer en een symbool',
  },
  passwordConfirm: {
    required: 'Vul je wachtwoord nog eens in',
    match: 'De wachtwoorden moeten gelijk zijn',
  },
  paymentCredential: {
    required: 'Kies je betaalgegevens',
  },
  postalCode: {
    required: 'Vul je postcode in',
    valid: 'Vul een geldige postcode in',
    maxLength: 'Deze postcode is te lang',
  },
  province: {
    required: 'Kies je provincie',
  },
  reason: {
    required: 'Vul een reden in',
    maxLength: 'Gebruik maximaal {{maxLength}} tekens',
  },
  street: {
    required: 'Vul je straat in',
  },
  taxRegime: {
    required: 'Kies je belastingregeling',
  },
  telephoneNumber: {
    required: 'Vul je telefoonnummer in',
    valid: 'Vul een geldig telefoonnummer in',
    alreadyUsed: 'Dit telefoonnummer is al in gebruik',
  },
  username: {
    required: 'Vul je gebruikersnaam in',
    valid: 'Deze gebruikersnaam bevat tekens die niet zijn toegestaan',
    maxLength: 'Gebruik maximaal {{maxLength}} tekens',
  },
  verificationCode: {
    required: 'Vul je verificatiecode in',
  },
  walletId: {
    required: 'Vul je e-wallet-ID in',
  },
}
