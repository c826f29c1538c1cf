import { useEffect, useEffectEvent } from 'react'
import { validationRules } from '@/base/forms/validationRules'
import { useAccountForm } from '@/common/account/useAccountForm'
import { lottieNeedsConsents } from '@/common/assets'
import { Modal } from '@/common/sheets/Modal'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useParams } from '@/core/screens/useParams'
import { Button } from '@/design-system/atoms/Button'
import { FormError } from '@/design-system/components/FormError'
import { TextInput } from '@/design-system/components/TextInput'
import { useTranslation } from '@/i18n/useTranslation'
import { onLoginEnd } from '@/login/loginEnd'
import { useUnsubscribeFromNotificationsHook } from '@/store/api/general'
import { getGetPreferencesQueryKey } from '@/store/api/settings'

const { emailMaxLength, emailValid } = validationRules

/** The first rule that an address breaks; keyboards add blanks, which don't count. */
function checkEmail(email: string) {
  const text = email.trim()
  if (!text) return 'required'
  if (text.length > emailMaxLength) return 'maxLength'
  return emailValid.test(text) ? undefined : 'valid'
}

/** Ends the operator's e-mails. The link in them brings here, also visitors, with parameters that the back end knows. */
export function UnsubscribeEmailModal() {
  const { t } = useTranslation()
  const params = useParams('UnsubscribeEmail')
  const { close } = useOwnScreen()
  const unsubscribe = useUnsubscribeFromNotificationsHook()
  const { formState, errorMessage } = useAccountForm({
    changes: ['emailSubscription'],
    isPublic: true,
    initialValues: { email: '' },
    validate({ email }) {
      const rule = checkEmail(email)
      return rule ? { email: t(`common.validation.email.${rule}`, { maxLength: emailMaxLength }) } : {}
    },
    send: ({ email }) => unsubscribe({ ...params, email: email.trim() }),
    toastId: 'UnsubscribeEmailToast',
    success: t('modals.unsubscribeEmail.unsubscribeEmailSuccessMessage'),
    refusal: { group: 'modals.unsubscribeEmail.unsubscribeFromNotificationResult' },
    // The refusal is a bare word.
    getReason: error => error,
    refresh: client => client.invalidateQueries({ queryKey: getGetPreferencesQueryKey() }),
    findField: reason => (reason === 'WrongEmailError' ? 'email' : undefined),
  })
  // The form stays open for whoever comes next, but not with the address of the player before.
  const empty = useEffectEvent(() => formState.resetForm())
  useEffect(() => onLoginEnd(() => empty()), [])

  return (
    <Modal title={t('modals.unsubscribeEmail.title')} lottie={lottieNeedsConsents} dismiss={() => void close()}>
      <TextInput
        {...formState.getFieldProps('email')}
        required
        label={t('modals.unsubscribeEmail.emailTextInputLabel')}
        placeholder={t('modals.unsubscribeEmail.emailTextInputPlaceholder')}
        autoCapitalize="none"
        autoComplete="email"
        keyboardType="email-address"
        onSubmitEditing={() => void formState.handleSubmit()}
      />
      <FormError>{errorMessage}</FormError>
      <Button
        title={t('modals.unsubscribeEmail.unsubscribeButton')}
        loading={formState.isSubmitting}
        onPress={() => void formState.handleSubmit()}
      />
      <Button type="secondary" title={t('modals.unsubscribeEmail.cancelButton')} onPress={() => void close()} />
    </Modal>
  )
}
