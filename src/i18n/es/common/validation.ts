export const validation = {
  accountHolder: {
    required: 'Introduce el nombre del titular',
  },
  bankAccountNumber: {
    required: 'Introduce tu número de cuenta bancaria',
    valid: 'Introduce un número de cuenta bancaria válido',
    unique: 'Ya has añadido esta cuenta bancaria',
  },
  betAmount: {
    valid: 'Introduce un importe válido',
    positive: 'Introduce un importe superior a 0',
  },
  cardNumber: {
    required: 'Introduce tu número de tarjeta',
  },
  casino: {
    required: 'Elige un casino',
  },
  city: {
    required: 'Introduce tu localidad',
  },
  code: {
    required: 'Introduce tu código',
  },
  countryResidenceCode: {
    required: 'Elige tu país de residencia',
  },
  email: {
    required: 'Introduce tu correo electrónico',
    valid: 'Introduce un correo electrónico válido',
    maxLength: 'Este correo electrónico es demasiado largo',
  },
  expirationDate: {
    required: 'Introduce la fecha de caducidad',
  },
  houseNumber: {
    required: 'Introduce el número de tu vivienda',
  },
  maxMultiplier: {
    valid: 'Introduce un número válido',
    positive: 'Introduce un número superior a 0',
    integersOnly: 'Introduce un número entero',
  },
  password: {
    required: 'Introduce tu contraseña',
    minLength: 'Esta contraseña es demasiado corta',
    valid: 'Usa mayúsculas, minúsculas, un número y un símbolo',
  },
  passwordConfirm: {
    required: 'Vuelve a introducir tu contraseña',
    match: 'Las contraseñas deben coincidir',
  },
  paymentCredential: {
    required: 'Elige tus datos de pago',
  },
  postalCode: {
    required: 'Introduce tu código postal',
    valid: 'Introduce un código postal válido',
    maxLength: 'Este código postal es demasiado largo',
  },
  province: {
    required: 'Elige tu provincia',
  },
  reason: {
    required: 'Introduce un motivo',
    maxLength: 'Usa {{maxLength}} caracteres como máximo',
  },
  street: {
    required: 'Introduce tu calle',
  },
  taxRegime: {
    required: 'Elige tu residencia fiscal',
  },
  telephoneNumber: {
    required: 'Introduce tu número de teléfono',
    valid: 'Introduce un número de teléfono válido',
    alreadyUsed: 'Este número de teléfono ya está en uso',
  },
  username: {
    required: 'Introduce tu nombre de usuario',
    valid: 'Este nombre de usuario contiene caracteres no permitidos',
    maxLength: 'Usa {{maxLength}} caracteres como máximo',
  },
  verificationCode: {
    required: 'Introduce tu código de verificación',
  },
  walletId: {
    required: 'Introduce el ID de tu monedero',
  },
}
