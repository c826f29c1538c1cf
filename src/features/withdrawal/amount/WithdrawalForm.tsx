import { StyleSheet } from 'react-native-unistyles'
import { AmountInput } from '@/common/forms/AmountInput'
import { Button } from '@/design-system/atoms/Button'
import { Card } from '@/design-system/components/Card'
import { Note } from '@/design-system/components/Note'
import { useTranslation } from '@/i18n/useTranslation'
import type { WithdrawalMethod } from '../methods/findMethod'
import { useWithdrawalMethodTexts } from '../methods/useWithdrawalMethodTexts'
import { StartWithdrawalError } from '../start/StartWithdrawalError'
import { BankAccountWithdrawalForm } from './BankAccountWithdrawalForm'
import { CasinoWithdrawalForm } from './CasinoWithdrawalForm'
import { PaymentCredentialsWithdrawalForm } from './PaymentCredentialsWithdrawalForm'
import { useWithdrawalForm } from './useWithdrawalForm'
import type { Destinations } from './withdrawalRules'

/** Where the money goes and how much of it. */
export function WithdrawalForm({ method, destinations }: { method: WithdrawalMethod; destinations: Destinations }) {
  const { t } = useTranslation()
  const { description } = useWithdrawalMethodTexts(method)
  const { formState, isPending, refusal } = useWithdrawalForm(method, destinations)
  const { accounts, credentials, casinos } = destinations
  const { value, error, onBlur } = formState.getFieldProps('amount')
  const destinationFields = ['paymentCredentialId', 'bankAccountNumber', 'casinoId'] as const
  const destinationError = destinationFields.map(field => formState.getFieldProps(field).error).find(Boolean)

  return (
    <>
      <Card enableGutters contentContainerStyle={styles.card}>
        <Card.Title role="heading">{t('profile.withdraw.requestWithdrawalHeader')}</Card.Title>
        {!!description && <Note variant="info" description={description} style={styles.note} />}
        {credentials && (
          <PaymentCredentialsWithdrawalForm method={method} credentials={credentials} formState={formState} />
        )}
        {accounts && <BankAccountWithdrawalForm method={method} accounts={accounts} formState={formState} />}
        {casinos && <CasinoWithdrawalForm casinos={casinos} formState={formState} />}
        <AmountInput
          isWhole
          label={t('profile.withdraw.amountTextInputLabel')}
          accessibilityLabel={t('profile.withdraw.amountInputAccessibilityLabel')}
          placeholder="0"
          disabled={isPending}
          value={value}
          onChangeAmount={amount => formState.setFieldValue('amount', amount)}
          onBlur={onBlur}
          error={error}
          helperText={error}
        />
      </Card>
      {/* The fields for the destination may be out of sight, and there is none where the player has nothing to choose. */}
      <StartWithdrawalError {...(destinationError ? { text: destinationError } : refusal)} />
      <Button
        testID="WithdrawalProcessPaymentButton"
        title={t('profile.withdraw.processPaymentButton')}
        loading={isPending}
        onPress={formState.handleSubmit}
      />
    </>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  // The last field brings room of its own.
  card: { paddingBottom: 0 },
  note: { marginBottom: gridSize(2) },
}))
