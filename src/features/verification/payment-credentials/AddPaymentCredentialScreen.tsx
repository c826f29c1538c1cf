import { useRef } from 'react'
import { type TextInput as NativeTextInput, View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import type { EPaymentCredentialIdentifierType } from '@/base/enums'
import { uncapitalize } from '@/base/format/uncapitalize'
import { AccountPage } from '@/common/account/AccountPage'
import { ReadContent } from '@/common/reads/ReadContent'
import { mapRead } from '@/core/reading/mapRead'
import { useParams } from '@/core/screens/useParams'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { Button } from '@/design-system/atoms/Button'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Typography } from '@/design-system/atoms/Typography'
import { Card } from '@/design-system/components/Card'
import { FormError } from '@/design-system/components/FormError'
import { TextInput } from '@/design-system/components/TextInput'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { findActions } from './credentialRules'
import { getCredentialTypeName } from './getCredentialTypeName'
import { useAddPaymentCredentialForm } from './useAddPaymentCredentialForm'
import { usePaymentCredentialActions } from './usePaymentCredentialActions'

export const AddPaymentCredentialScreen = () => (
  <AccountPage>
    <AddPaymentCredential />
  </AccountPage>
)

function AddPaymentCredential() {
  const { t } = useTranslation()
  const { type } = useParams('AddPaymentCredential')
  const credentialType = getCredentialTypeName(type)
  const read = usePaymentCredentialActions()
  const steps = [
    {
      icon: IconSource.NumberCircleOne,
      text: t('profile.verifications.paymentCredentials.addPaymentCredential.instructionsStep1', { credentialType }),
    },
    {
      icon: IconSource.NumberCircleTwo,
      text: t('profile.verifications.paymentCredentials.addPaymentCredential.instructionsStep2', { credentialType }),
    },
    {
      icon: IconSource.NumberCircleThree,
      text: t('profile.verifications.paymentCredentials.addPaymentCredential.instructionsStep3'),
    },
  ]
  return (
    <Card enableGutters contentContainerStyle={styles.card}>
      <Card.Title>
        {t('profile.verifications.paymentCredentials.addPaymentCredential.cardTitle', { credentialType })}
      </Card.Title>
      {steps.map(({ icon, text }) => (
        <View key={icon} style={styles.step}>
          <IconSvg source={icon} />
          <Typography.Display6 style={styles.text}>{text}</Typography.Display6>
        </View>
      ))}
      <ReadContent
        // The catalogue says what identifies a credential of this type.
        read={mapRead(read, catalogue => ({ identifierType: findActions(catalogue, type)?.identifierType }))}
        loader={<ActivityIndicator />}
      >
        {({ identifierType }) => <CredentialForm identifierType={identifierType} />}
      </ReadContent>
    </Card>
  )
}

function CredentialForm({ identifierType }: { identifierType?: EPaymentCredentialIdentifierType }) {
  const { t } = useTranslation()
  const holderInput = useRef<NativeTextInput>(null)
  const { formState, errorMessage } = useAddPaymentCredentialForm(identifierType)
  const name = identifierType && t(`common.paymentCredentialIdentifierType.${uncapitalize(identifierType)}`)
  return (
    <View>
      {name && (
        <TextInput
          {...formState.getFieldProps('identifier')}
          required
          label={t(
            'profile.verifications.paymentCredentials.addPaymentCredential.paymentCredentialTypeTextInputLabel',
            { identifierType: name },
          )}
          placeholder={t(
            'profile.verifications.paymentCredentials.addPaymentCredential.paymentCredentialTypeTextInputPlaceholder',
            { identifierType: name },
          )}
          inputMode={identifierType === 'WalletEmail' ? 'email' : 'text'}
          autoCapitalize={identifierType === 'Iban' ? 'characters' : 'none'}
          autoCorrect={false}
          returnKeyType="next"
          onSubmitEditing={() => holderInput.current?.focus()}
        />
      )}
      <TextInput
        {...formState.getFieldProps('accountHolderName')}
        required
        ref={holderInput}
        label={t('profile.verifications.paymentCredentials.addPaymentCredential.accountHolderTextInputLabel')}
        placeholder={t(
          'profile.verifications.paymentCredentials.addPaymentCredential.accountHolderTextInputPlaceholder',
        )}
        autoCapitalize="words"
        returnKeyType="done"
        onSubmitEditing={formState.handleSubmit}
      />
      <FormError>{errorMessage}</FormError>
      <Button
        title={t('profile.verifications.paymentCredentials.addPaymentCredential.submitButton')}
        loading={formState.isSubmitting}
        onPress={formState.handleSubmit}
      />
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  card: { gap: gridSize(2) },
  step: { flexDirection: 'row', gap: gridSize() },
  text: { flex: 1 },
}))
