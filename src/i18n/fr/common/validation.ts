export const validation = {
  accountHolder: {
    required: 'Saisissez le nom du titulaire du compte',
  },
  bankAccountNumber: {
    required: 'Saisissez votre numéro de compte bancaire',
    valid: 'Saisissez un numéro de compte bancaire valide',
    unique: 'Vous avez déjà ajouté ce compte bancaire',
  },
  betAmount: {
    valid: 'Saisissez un montant valide',
    positive: 'Saisissez un montant supérieur à 0',
  },
  cardNumber: {
    required: 'Saisissez votre numéro de carte',
  },
  casino: {
    required: 'Choisissez un casino',
  },
  city: {
    required: 'Saisissez votre ville',
  },
  code: {
    required: 'Saisissez votre code',
  },
  countryResidenceCode: {
    required: 'Choisissez votre pays de résidence',
  },
  email: {
    required: 'Saisissez votre adresse e-mail',
    valid: 'Saisissez une adresse e-mail valide',
    maxLength: 'Cette adresse e-mail est trop longue',
  },
  expirationDate: {
    required: "Saisissez la date d'expiration",
  },
  houseNumber: {
    required: 'Saisissez votre numéro de maison',
  },
  maxMultiplier: {
    valid: 'Saisissez un nombre valide',
    positive: 'Saisissez un nombre supérieur à 0',
    integersOnly: 'Saisissez un nombre entier',
  },
  password: {
    required: 'Saisissez votre mot de passe',
    minLength: 'Ce mot de passe est trop court',
    valid: 'Utilisez des majuscules, des minuscules, un chiffre et un symbole',
  },
  passwordConfirm: {
    required: 'Saisissez à nouveau votre mot de passe',
    match: 'Les mots de passe doivent être identiques',
  },
  paymentCredential: {
    required: 'Choisissez vos coordonnées de paiement',
  },
  postalCode: {
    required: 'Saisissez votre code postal',
    valid: 'Saisissez un code postal valide',
    maxLength: 'Ce code postal est trop long',
  },
  province: {
    required: 'Choisissez votre province',
  },
  reason: {
    required: 'Saisissez une raison',
    maxLength: 'Utilisez au maximum {{maxLength}} caractères',
  },
  street: {
    required: 'Saisissez votre rue',
  },
  taxRegime: {
    required: 'Choisissez votre régime fiscal',
  },
  telephoneNumber: {
    required: 'Saisissez votre numéro de téléphone',
    valid: 'Saisissez un numéro de téléphone valide',
    alreadyUsed: 'Ce numéro de téléphone est déjà utilisé',
  },
  username: {
    required: "Saisissez votre nom d'utilisateur",
    valid: "Ce nom d'utilisateur contient des caractères non autorisés",
    maxLength: 'Utilisez au maximum {{maxLength}} caractères',
  },
  verificationCode: {
    required: 'Saisissez votre code de vérification',
  },
  walletId: {
    required: "Saisissez l'identifiant de votre portefeuille",
  },
}
