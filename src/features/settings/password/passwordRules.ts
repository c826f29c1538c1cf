import { validationRules } from '@/base/forms/validationRules'

export type PasswordValues = { password: string; confirmPassword: string }

/** The first rule that a new password breaks, named as its message is. */
export function findPasswordFault(password: string) {
  if (!password) return 'required'
  if (password.length < validationRules.passwordMinLength) return 'minLength'
  return validationRules.passwordValid.test(password) ? undefined : 'valid'
}

export function findConfirmationFault({ password, confirmPassword }: PasswordValues) {
  if (!confirmPassword) return 'required'
  return confirmPassword === password ? undefined : 'match'
}

/** The refusals that are about what was typed, with their field. */
const fields: Partial<Record<string, keyof PasswordValues>> = {
  ConfirmPasswordDoesNotMatch: 'confirmPassword',
  WeakPassword: 'password',
  EmptyPassword: 'password',
  PasswordTooShort: 'password',
  PasswordMustContainUpperCase: 'password',
  PasswordMustContainLowerCase: 'password',
  PasswordMustContainDigit: 'password',
  PasswordMustContainSymbol: 'password',
}
export const findPasswordField = (reason: unknown) => fields[String(reason)]
