export const validation = {
  accountHolder: {
    required: 'Introduza o nome do titular da conta',
  },
  bankAccountNumber: {
    required: 'Introduza o número da sua conta bancária',
    valid: 'Introduza um número de conta bancária válido',
    unique: 'Já adicionou esta conta bancária',
  },
  betAmount: {
    valid: 'Introduza um montante válido',
    positive: 'Introduza um montante superior a 0',
  },
  cardNumber: {
    required: 'Introduza o número do seu cartão',
  },
  casino: {
    required: 'Escolha um casino',
  },
  city: {
    required: 'Introduza a sua localidade',
  },
  code: {
    required: 'Introduza o seu código',
  },
  countryResidenceCode: {
    required: 'Escolha o seu país de residência',
  },
  email: {
    required: 'Introduza o seu endereço de e-mail',
    valid: 'Introduza um endereço de e-mail válido',
    maxLength: 'Este endereço de e-mail é demasiado longo',
  },
  expirationDate: {
    required: 'Introduza a data de validade',
  },
  houseNumber: {
    required: 'Introduza o número da porta',
  },
  maxMultiplier: {
    valid: 'Introduza um número válido',
    positive: 'Introduza um número superior a 0',
    integersOnly: 'Introduza um número inteiro',
  },
  password: {
    required: 'Introduza a sua palavra-passe',
    minLength: 'Esta palavra-passe é demasiado curta',
    valid: 'Use maiúsculas e minúsculas, um número e um símbolo',
  },
  passwordConfirm: {
    required: 'Introduza de novo a sua palavra-passe',
    match: 'As palavras-passe têm de coincidir',
  },
  paymentCredential: {
    required: 'Escolha os seus dados de pagamento',
  },
  postalCode: {
    required: 'Introduza o seu código postal',
    valid: 'Introduza um código postal válido',
    maxLength: 'Este código postal é demasiado longo',
  },
  province: {
    required: 'Escolha a sua província',
  },
  reason: {
    required: 'Introduza um motivo',
    maxLength: 'Não use mais de {{maxLength}} caracteres',
  },
  street: {
    required: 'Introduza a sua rua',
  },
  taxRegime: {
    required: 'Escolha o seu regime fiscal',
  },
  telephoneNumber: {
    required: 'Introduza o seu número de telemóvel',
    valid: 'Introduza um número de telemóvel válido',
    alreadyUsed: 'Este número de telemóvel já está a ser usado',
  },
  username: {
    required: 'Introduza o seu nome de utilizador',
    valid: 'Este nome de utilizador contém caracteres não permitidos',
    maxLength: 'Não use mais de {{maxLength}} caracteres',
  },
  verificationCode: {
    required: 'Introduza o seu código de verificação',
  },
  walletId: {
    required: 'Introduza o ID da sua carteira',
  },
}
