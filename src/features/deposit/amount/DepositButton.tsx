import { Button } from '@/design-system/atoms/Button'
import { useToasts } from '@/design-system/toasts/useToasts'
import { useTranslation } from '@/i18n/useTranslation'
import type { useOneClickChoice } from './useOneClickChoice'

const buttons = {
  deposit: { testID: 'ProcessPaymentButton', title: 'profile.deposit.depositButton' },
  oneClickDeposit: { testID: 'ProcessOneClickPaymentButton', title: 'profile.deposit.processOneClickPaymentButton' },
  activateOneClick: { testID: 'ActivateOneClickButton', title: 'profile.deposit.activateOneClickButton' },
} as const

type DepositButtonProps = {
  oneClick: ReturnType<typeof useOneClickChoice>
  isOnboarding: boolean
  isLoading: boolean
  onPress: () => void
}

/** Says how the deposit will be paid, and starts it. */
export function DepositButton({ oneClick, isOnboarding, isLoading, onPress }: DepositButtonProps) {
  const { t } = useTranslation()
  const { mode, canChangeAccount, isResolved } = oneClick
  const { testID, title } = buttons[mode]

  function press() {
    if (mode !== 'activateOneClick' || canChangeAccount) return onPress()
    const description = t('profile.deposit.activateOneClickErrorMessage')
    useToasts.getState().show({ description }, { type: 'error', id: 'ActivateOneClickErrorToast' })
  }

  return (
    <Button
      testID={testID}
      title={isOnboarding ? t('profile.deposit.makeFirstDepositButton') : t(title)}
      loading={isLoading || !isResolved}
      onPress={press}
    />
  )
}
