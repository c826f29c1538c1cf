import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import { Card } from '@/design-system/components/Card'
import { SheetFooter } from '@/design-system/components/SheetFooter'
import { useTranslation } from '@/i18n/useTranslation'
import { DepositPromo } from '../bonus/DepositPromo'
import { useSelectedBonus } from '../bonus/useSelectedBonus'
import { DEFAULT_DEPOSIT_AMOUNT_SUGGESTIONS } from '../methods/depositMethods'
import { PaymentMethodCard } from '../methods/PaymentMethodCard'
import { LimitsReached } from '../notes/LimitsReached'
import { ActivateOneClickNote } from './ActivateOneClickNote'
import { DepositAmountInput } from './DepositAmountInput'
import type { DepositVariant } from './DepositAmountSelection'
import { DepositButton } from './DepositButton'
import { DepositFormTitle } from './DepositFormTitle'
import { OneClickDeposit } from './OneClickDeposit'
import { RequiredFields } from './RequiredFields'
import { StartDepositFormError } from './StartDepositFormError'
import { useDepositForm } from './useDepositForm'
import { useOneClickChoice } from './useOneClickChoice'

type DepositFormProps = {
  methodId: string
  onPressChange?: () => void
  variant: DepositVariant
  children?: ReactNode
}

/** Everything from the method to the button; the fields that a method asks for come before the amount. */
export function DepositForm({ methodId, onPressChange, variant, children }: DepositFormProps) {
  const { t } = useTranslation()
  const { depositMethod, isLoading, formState, mutationState, submit, ...limits } = useDepositForm(methodId)
  const oneClick = useOneClickChoice(depositMethod)
  const { bonusId, isLoading: isBonusLoading } = useSelectedBonus()
  const { values, touched, errors, setFieldValue, setFieldTouched } = formState
  const error = touched.amount ? errors.amount : undefined

  return (
    <>
      <LimitsReached variant="error" {...limits} />
      {variant === 'default' && <DepositFormTitle depositMethod={depositMethod} isOneClickActive={oneClick.isActive} />}
      <PaymentMethodCard depositMethod={depositMethod} onPressChange={onPressChange}>
        {oneClick.mode === 'activateOneClick' && !oneClick.isActive && <ActivateOneClickNote variant={variant} />}
      </PaymentMethodCard>
      {depositMethod && <RequiredFields depositMethod={depositMethod} formState={formState} />}
      <Card enableGutters>
        <Card.Title>{t('profile.deposit.amountHeader')}</Card.Title>
        <DepositAmountInput
          amounts={depositMethod?.depositAmountSuggestions ?? DEFAULT_DEPOSIT_AMOUNT_SUGGESTIONS}
          depositMethod={depositMethod}
          isLoading={isLoading}
          placeholder={t('profile.deposit.amountPlaceholder')}
          initialCustomAmount={values.amount}
          onChange={amount => setFieldValue('amount', amount)}
          onBlur={() => setFieldTouched('amount')}
          error={!!error}
          helperText={error}
        />
        <StartDepositFormError {...mutationState} depositMethod={depositMethod} style={styles.refusal} />
      </Card>
      <OneClickDeposit {...oneClick} />
      <DepositPromo depositAmount={values.amount} />
      <SheetFooter>
        <DepositButton
          oneClick={oneClick}
          isOnboarding={variant === 'onboarding'}
          isLoading={mutationState.isPending || !depositMethod || isBonusLoading}
          onPress={() => submit(oneClick.mode, { iban: oneClick.account, depositBonusId: bonusId })}
        />
        {children}
      </SheetFooter>
    </>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  refusal: { marginTop: gridSize(), marginBottom: 0 },
}))
