export const validation = {
  accountHolder: {
    required: 'Inserisci il nome del titolare',
  },
  bankAccountNumber: {
    required: 'Inserisci il numero del tuo conto bancario',
    valid: 'Inserisci un numero di conto bancario valido',
    unique: 'Hai già aggiunto questo conto bancario',
  },
  betAmount: {
    valid: 'Inserisci un importo valido',
    positive: 'Inserisci un importo superiore a 0',
  },
  cardNumber: {
    required: 'Inserisci il numero della carta',
  },
  casino: {
    required: 'Scegli un casinò',
  },
  city: {
    required: 'Inserisci la tua città',
  },
  code: {
    required: 'Inserisci il tuo codice',
  },
  countryResidenceCode: {
    required: 'Scegli il tuo Paese di residenza',
  },
  email: {
    required: 'Inserisci il tuo indirizzo e-mail',
    valid: 'Inserisci un indirizzo e-mail valido',
    maxLength: 'Questo indirizzo e-mail è troppo lungo',
  },
  expirationDate: {
    required: 'Inserisci la data di scadenza',
  },
  houseNumber: {
    required: 'Inserisci il numero civico',
  },
  maxMultiplier: {
    valid: 'Inserisci un numero valido',
    positive: 'Inserisci un numero superiore a 0',
    integersOnly: 'Inserisci un numero intero',
  },
  password: {
    required: 'Inserisci la tua password',
    minLength: 'Questa password è troppo corta',
    valid: 'Usa lettere maiuscole e minuscole, un numero e un simbolo',
  },
  passwordConfirm: {
    required: 'Inserisci di nuovo la tua password',
    match: 'Le password devono coincidere',
  },
  paymentCredential: {
    required: 'Scegli i tuoi dati di pagamento',
  },
  postalCode: {
    required: 'Inserisci il tuo codice postale',
    valid: 'Inserisci un codice postale valido',
    maxLength: 'Questo codice postale è troppo lungo',
  },
  province: {
    required: 'Scegli la tua provincia',
  },
  reason: {
    required: 'Inserisci un motivo',
    maxLength: 'Usa al massimo {{maxLength}} caratteri',
  },
  street: {
    required: 'Inserisci la tua via',
  },
  taxRegime: {
    required: 'Scegli il tuo regime fiscale',
  },
  telephoneNumber: {
    required: 'Inserisci il tuo numero di telefono',
    valid: 'Inserisci un numero di telefono valido',
    alreadyUsed: 'Questo numero di telefono è già in uso',
  },
  username: {
    required: 'Inserisci il tuo nome utente',
    valid: 'Questo nome utente contiene caratteri non consentiti',
    maxLength: 'Usa al massimo {{maxLength}} caratteri',
  },
  verificationCode: {
    required: 'Inserisci il tuo codice di verifica',
  },
  walletId: {
    required: "Inserisci l'ID del tuo portafoglio",
  },
}
