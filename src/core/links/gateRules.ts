/** Whether the path, after an optional language of two small letters, begins with one of these words. */
const startsWith = (words: string) => {
  const shape = new RegExp(`^(/[a-z]{2})?/(${words})(/[^?]*)?(\\?.*)?$`, 's')
  return (path: string) => shape.test(path)
}

export const isForgotPassword = startsWith('forgotpassword')
export const isSignupMandatory = startsWith('register')
export const isLoginMandatory = startsWith('account|promotions|money|history|transactions|verifications|game')

/** Whether the app may start on this path; the others begin with a page of the identity provider. */
export const canOpenOnLaunch = (path: string, isLoggedIn: boolean) =>
  !isForgotPassword(path) && !isSignupMandatory(path) && (isLoggedIn || !isLoginMandatory(path))
