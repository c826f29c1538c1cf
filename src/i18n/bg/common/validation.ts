export const validation = {
  accountHolder: {
    required: 'Въведете името на титуляря',
  },
  bankAccountNumber: {
    required: 'Въведете номера на банковата си сметка',
    valid: 'Въведете валиден номер на банкова сметка',
    unique: 'Вече добавихте тази банкова сметка',
  },
  betAmount: {
    valid: 'Въведете валидна сума',
    positive: 'Въведете сума над 0',
  },
  cardNumber: {
    required: 'Въведете номера на картата си',
  },
  casino: {
    required: 'Изберете казино',
  },
  city: {
    required: 'Въведете града си',
  },
  code: {
    required: 'Въведете кода си',
  },
  countryResidenceCode: {
    required: 'Изберете държавата си на пребиваване',
  },
  email: {
    required: 'Въведете имейл адреса си',
    valid: 'Въведете валиден имейл адрес',
    maxLength: 'Този имейл адрес е твърде дълъг',
  },
  expirationDate: {
    required: 'Въведете срока на валидност',
  },
  houseNumber: {
    required: 'Въведете номера на сградата',
  },
  maxMultiplier: {
    valid: 'Въведете валидно число',
    positive: 'Въведете число над 0',
    integersOnly: 'Въведете цяло число',
  },
  password: {
    required: 'Въведете паролата си',
    minLength: 'Тази парола е твърде кратка',
    valid: 'Използвайте главни и малки букви, цифра и символ',
  },
  passwordConfirm: {
    required: 'Въведете паролата си отново',
    match: 'Паролите трябва да съвпадат',
  },
  paymentCredential: {
    required: 'Изберете данните си за плащане',
  },
  postalCode: {
    required: 'Въведете пощенския си код',
    valid: 'Въведете валиден пощенски код',
    maxLength: 'Този пощенски код е твърде дълъг',
  },
  province: {
    required: 'Изберете провинцията си',
  },
  reason: {
    required: 'Въведете причина',
    maxLength: 'Използвайте най-много {{maxLength}} знака',
  },
  street: {
    required: 'Въведете улицата си',
  },
  taxRegime: {
    required: 'Изберете данъчния си режим',
  },
  telephoneNumber: {
    required: 'Въведете телефонния си номер',
    valid: 'Въведете валиден телефонен номер',
    alreadyUsed: 'Този телефонен номер вече се използва',
  },
  username: {
    required: 'Въведете потребителското си име',
    valid: 'Това потребителско име съдържа непозволени знаци',
    maxLength: 'Използвайте най-много {{maxLength}} знака',
  },
  verificationCode: {
    required: 'Въведете кода си за потвърждение',
  },
  walletId: {
    required: 'Въведете ID на портфейла си',
  },
}
