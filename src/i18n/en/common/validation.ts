export const validation = {
  accountHolder: {
    required: 'Enter the name of the account holder',
  },
  bankAccountNumber: {
    required: 'Enter your bank account number',
    valid: 'Enter a valid bank account number',
    unique: 'You have already added this bank account',
  },
  betAmount: {
    valid: 'Enter a valid amount',
    positive: 'Enter an amount above 0',
  },
  cardNumber: {
    required: 'Enter your card number',
  },
  casino: {
    required: 'Choose a casino',
  },
  city: {
    required: 'Enter your city',
  },
  code: {
    required: 'Enter your code',
  },
  countryResidenceCode: {
    required: 'Choose your country of residence',
  },
  email: {
    required: 'Enter your e-mail address',
    valid: 'Enter a valid e-mail address',
    maxLength: 'This e-mail address is too long',
  },
  expirationDate: {
    required: 'Enter the expiry date',
  },
  houseNumber: {
    required: 'Enter your house number',
  },
  maxMultiplier: {
    valid: 'Enter a valid number',
    positive: 'Enter a number above 0',
    integersOnly: 'Enter a whole number',
  },
  password: {
    required: 'Enter your password',
    minLength: 'This password is too short',
    valid: 'Use upper-case and lower-case letters, a number and a symbol',
  },
  passwordConfirm: {
    required: 'Enter your password again',
    match: 'The passwords must match',
  },
  paymentCredential: {
    required: 'Choose your payment details',
  },
  postalCode: {
    required: 'Enter your postal code',
    valid: 'Enter a valid postal code',
    maxLength: 'This postal code is too long',
  },
  province: {
    required: 'Choose your province',
  },
  reason: {
    required: 'Enter a reason',
    maxLength: 'Use no more than {{maxLength}} characters',
  },
  street: {
    required: 'Enter your street',
  },
  taxRegime: {
    required: 'Choose your tax regime',
  },
  telephoneNumber: {
    required: 'Enter your phone number',
    valid: 'Enter a valid phone number',
    alreadyUsed: 'This phone number is already in use',
  },
  username: {
    required: 'Enter your username',
    valid: 'This username contains characters that are not allowed',
    maxLength: 'Use no more than {{maxLength}} characters',
  },
  verificationCode: {
    required: 'Enter your verification code',
  },
  walletId: {
    required: 'Enter your wallet ID',
  },
} as const
