/** Words of letters and digits, held together by single hyphens, apostrophes or blanks. */
const nameValid = /^[A-Za-zÀ-ÿ0-9]{1,}([-' ]{1}[A-Za-zÀ-ÿ0-9]{1,})*$/

export const validationRules = {
  nameValid,
  usernameValid: nameValid,
  emailValid: /^[A-Za-z0-9._%+-]+@[A-Za-z0-9.-]+\.[A-Za-z]{2,}$/,
  passwordValid: /^(?=.*[a-z])(?=.*[A-Z])(?=.*\d)(?=.*[^\da-zA-Z]).{8,}$/,
  /** For systems that suggest passwords. */
  passwordRules: 'minlength: 8; required: lower; required: upper; required: digit; required: special;',
  passwordMinLength: 8,
  postalCodeMaxLength: 40,
  emailMaxLength: 80,
  nameMaxLength: 30,
  usernameMaxLength: 50,
  provinceMaxLength: 35,
} as const
