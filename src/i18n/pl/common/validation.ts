export const validation = {
  accountHolder: {
    required: 'Podaj imię i nazwisko właściciela konta',
  },
  bankAccountNumber: {
    required: 'Podaj numer konta bankowego',
    valid: 'Podaj prawidłowy numer konta bankowego',
    unique: 'To konto bankowe jest już dodane',
  },
  betAmount: {
    valid: 'Podaj prawidłową kwotę',
    positive: 'Podaj kwotę wyższą niż 0',
  },
  cardNumber: {
    required: 'Podaj numer karty',
  },
  casino: {
    required: 'Wybierz kasyno',
  },
  city: {
    required: 'Podaj miejscowość',
  },
  code: {
    required: 'Podaj kod',
  },
  countryResidenceCode: {
    required: 'Wybierz kraj zamieszkania',
  },
  email: {
    required: 'Podaj adres e-mail',
    valid: 'Podaj prawidłowy adres e-mail',
    maxLength: 'Ten adres e-mail jest za długi',
  },
  expirationDate: {
    required: 'Podaj datę ważności',
  },
  houseNumber: {
    required: 'Podaj numer domu',
  },
  maxMultiplier: {
    valid: 'Podaj prawidłową liczbę',
    positive: 'Podaj liczbę większą niż 0',
    integersOnly: 'Podaj liczbę całkowitą',
  },
  password: {
    required: 'Podaj hasło',
    minLength: 'To hasło jest za krótkie',
    valid: 'Użyj wielkich i małych liter, cyfry i znaku specjalnego',
  },
  passwordConfirm: {
    required: 'Podaj hasło ponownie',
    match: 'Hasła muszą być takie same',
  },
  paymentCredential: {
    required: 'Wybierz dane płatnicze',
  },
  postalCode: {
    required: 'Podaj kod pocztowy',
    valid: 'Podaj prawidłowy kod pocztowy',
    maxLength: 'Ten kod pocztowy jest za długi',
  },
  province: {
    required: 'Wybierz prowincję',
  },
  reason: {
    required: 'Podaj powód',
    maxLength: 'Maksymalna liczba znaków: {{maxLength}}',
  },
  street: {
    required: 'Podaj ulicę',
  },
  taxRegime: {
    required: 'Wybierz system podatkowy',
  },
  telephoneNumber: {
    required: 'Podaj numer telefonu',
    valid: 'Podaj prawidłowy numer telefonu',
    alreadyUsed: 'Ten numer telefonu jest już używany',
  },
  username: {
    required: 'Podaj nazwę użytkownika',
    valid: 'Ta nazwa użytkownika zawiera niedozwolone znaki',
    maxLength: 'Maksymalna liczba znaków: {{maxLength}}',
  },
  verificationCode: {
    required: 'Podaj kod weryfikacyjny',
  },
  walletId: {
    required: 'Podaj identyfikator portfela',
  },
}
