import { type ReactNode, use } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import { ErrorStateActions } from '@/common/reads/ErrorStateActions'
import { Typography } from '@/design-system/atoms/Typography'
import { Card } from '@/design-system/components/Card'
import { FormError } from '@/design-system/components/FormError'
import { SheetFooter, SheetFooterPlace } from '@/design-system/components/SheetFooter'
import { useTranslation } from '@/i18n/useTranslation'
import { DepositPromo } from '../bonus/DepositPromo'
import { useSelectedBonus } from '../bonus/useSelectedBonus'
import { DEFAULT_DEPOSIT_AMOUNT_SUGGESTIONS, isOneClickMethod } from '../methods/depositMethods'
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
  amount?: number
  onPressChange?: (amount?: number) => void
  variant: DepositVariant
  children?: ReactNode
}

/** Everything from the method to the button; the fields that a method asks for come before the amount. */
export function DepositForm({ methodId, amount, onPressChange, variant, children }: DepositFormProps) {
  const { t } = useTranslation()
  const { bonus, isLoading: isBonusLoading } = useSelectedBonus()
  const { depositMethod, isLoading, formState, mutationState, submit, ...limits } = useDepositForm(
    methodId,
    { amount },
    bonus,
  )
  const oneClick = useOneClickChoice(depositMethod)
  const { values, touched, errors, setFieldValue, setFieldTouched } = formState
  const error = touched.amount ? errors.amount : undefined
  // In a sheet, what a press agrees to stands with the buttons. So does the reason that keeps it from paying, which they
  // could cover below the field, and wherever an account is chosen between the two.
  const isInSheet = !!use(SheetFooterPlace)
  const isReasonAtButton = isInSheet || oneClick.isActive

  if (oneClick.reloadAccounts)
    return (
      <>
        <PaymentMethodCard depositMethod={depositMethod} amount={values.amount} onPressChange={onPressChange} />
        <ErrorStateActions reload={oneClick.reloadAccounts} />
        <SheetFooter>{children}</SheetFooter>
      </>
    )
  return (
    <>
      <LimitsReached variant="error" {...limits} />
      {variant === 'default' && <DepositFormTitle depositMethod={depositMethod} isOneClickActive={oneClick.isActive} />}
      <PaymentMethodCard depositMethod={depositMethod} amount={values.amount} onPressChange={onPressChange} />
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
          helperText={isReasonAtButton ? undefined : error}
        />
      </Card>
      {isOneClickMethod(depositMethod?.method) && !oneClick.isActive && <ActivateOneClickNote variant={variant} />}
      <OneClickDeposit {...oneClick} />
      <DepositPromo depositAmount={values.amount} />
      <SheetFooter>
        {isReasonAtButton && <FormError style={styles.reason}>{error}</FormError>}
        <StartDepositFormError {...mutationState} depositMethod={depositMethod} style={styles.reason} />
        {isInSheet && oneClick.mode === 'activateOneClick' && (
          <Typography.Subtitle2 style={styles.kept}>
            {t('profile.deposit.oneClickDetailsKeptLabel')}
          </Typography.Subtitle2>
        )}
        <DepositButton
          oneClick={oneClick}
          isOnboarding={variant === 'onboarding'}
          isLoading={mutationState.isPending || !depositMethod || isBonusLoading}
          onPress={() => submit(oneClick.mode, { iban: oneClick.account, depositBonusId: bonus?.id })}
        />
        {children}
      </SheetFooter>
    </>
  )
}

const styles = StyleSheet.create({ reason: { marginBottom: 0 }, kept: { textAlign: 'center' } })
