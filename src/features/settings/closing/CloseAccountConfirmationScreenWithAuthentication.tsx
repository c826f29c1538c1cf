import { View } from 'react-native'
import { Button } from '@/design-system/atoms/Button'
import { Typography } from '@/design-system/atoms/Typography'
import { FormError } from '@/design-system/components/FormError'
import { TextInput } from '@/design-system/components/TextInput'
import { useTranslation } from '@/i18n/useTranslation'
import { CloseAccountWarning } from './CloseAccountWarning'
import { useCloseAccountForm } from './useCloseAccountForm'

export function CloseAccountConfirmationScreenWithAuthentication() {
  const { t } = useTranslation()
  const { formState, errorMessage, confirmationSentence } = useCloseAccountForm()
  return (
    <CloseAccountWarning isClosing={formState.isSubmitting}>
      <Typography.Subtitle1>
        {t('profile.settings.closeAccount.confirmationInformationText', { confirmationSentence })}
      </Typography.Subtitle1>
      <View>
        <TextInput
          {...formState.getFieldProps('confirmationSentence')}
          required
          testID="ConfirmationSentenceTextInput"
          label={t('profile.settings.closeAccount.confirmationSentenceInputLabel')}
          autoComplete="off"
          autoCorrect={false}
        />
        <FormError>{errorMessage}</FormError>
        <Button
          testID="CloseAccountConfirmationButton"
          type="secondary"
          color="error"
          title={t('profile.settings.closeAccount.closeAccountButton')}
          loading={formState.isSubmitting}
          onPress={formState.handleSubmit}
        />
      </View>
    </CloseAccountWarning>
  )
}
