export const validation = {
  accountHolder: {
    required: 'Введите имя владельца счёта',
  },
  bankAccountNumber: {
    required: 'Введите номер банковского счёта',
    valid: 'Введите корректный номер банковского счёта',
    unique: 'Вы уже добавили этот банковский счёт',
  },
  betAmount: {
    valid: 'Введите корректную сумму',
    positive: 'Введите сумму больше 0',
  },
  cardNumber: {
    required: 'Введите номер карты',
  },
  casino: {
    required: 'Выберите казино',
  },
  city: {
    required: 'Введите город',
  },
  code: {
    required: 'Введите код',
  },
  countryResidenceCode: {
    required: 'Выберите страну проживания',
  },
  email: {
    required: 'Введите адрес электронной почты',
    valid: 'Введите корректный адрес электронной почты',
    maxLength: 'Этот адрес электронной почты слишком длинный',
  },
  expirationDate: {
    required: 'Введите срок действия',
  },
  houseNumber: {
    required: 'Введите номер дома',
  },
  maxMultiplier: {
    valid: 'Введите корректное число',
    positive: 'Введите число больше 0',
    integersOnly: 'Введите целое число',
  },
  password: {
    required: 'Введите пароль',
    minLength: 'Этот пароль слишком короткий',
    valid: 'Используйте заглавные и строчные буквы, цифру и символ',
  },
  passwordConfirm: {
    required: 'Введите пароль ещё раз',
    match: 'Пароли должны совпадать',
  },
  paymentCredential: {
    required: 'Выберите платёжные данные',
  },
  postalCode: {
    required: 'Введите почтовый индекс',
    valid: 'Введите корректный почтовый индекс',
    maxLength: 'Этот почтовый индекс слишком длинный',
  },
  province: {
    required: 'Выберите провинцию',
  },
  reason: {
    required: 'Введите причину',
    maxLength: 'Максимальное количество символов: {{maxLength}}',
  },
  street: {
    required: 'Введите улицу',
  },
  taxRegime: {
    required: 'Выберите налоговый режим',
  },
  telephoneNumber: {
    required: 'Введите номер телефона',
    valid: 'Введите корректный номер телефона',
    alreadyUsed: 'Этот номер телефона уже используется',
  },
  username: {
    required: 'Введите имя пользователя',
    valid: 'В этом имени пользователя есть недопустимые символы',
    maxLength: 'Максимальное количество символов: {{maxLength}}',
  },
  verificationCode: {
    required: 'Введите код подтверждения',
  },
  walletId: {
    required: 'Введите ID кошелька',
  },
} as const
