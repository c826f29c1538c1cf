import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { View } from 'react-native'
import { ReadContent } from '@/common/reads/ReadContent'
import { useAuthenticatedStartup } from '@/core/account/useAuthenticatedStartup'
import { useParams } from '@/core/screens/useParams'
import { useTenantName } from '@/core/settings/useTenantName'
import { Button } from '@/design-system/atoms/Button'
import { Note } from '@/design-system/components/Note'
import { SheetFooter } from '@/design-system/components/SheetFooter'
import { useTranslation } from '@/i18n/useTranslation'
import { DepositAmountSelection } from '../amount/DepositAmountSelection'
import { endDeposit } from '../endDeposit'
import { LowBalanceDepositContentLoader } from '../low-balance/LowBalanceDepositContentLoader'
import { findUsualMethod } from '../methods/depositMethods'
import { useDepositMethods } from '../methods/useDepositMethods'
import { DepositSheetHeader } from './DepositSheetHeader'
import { OnboardingFormSheetLayout } from './OnboardingFormSheetLayout'
import { useMarkOnboardingSeen } from './useMarkOnboardingSeen'

/** The first deposit of a new player. */
export function DepositMoneyOnboardingFormSheet() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { step, totalSteps, limitOutcome } = useParams('DepositMoneyOnboardingFormSheet')
  const tenantName = useTenantName()
  const { displayName, userName } = useAuthenticatedStartup() ?? {}
  const methods = useDepositMethods()
  const [chosenId, setChosenId] = useState<string>()
  const [typed, setTyped] = useState<number>()
  useMarkOnboardingSeen()

  const title =
    step === 1
      ? t('actionSheets.depositOnboarding.depositMoney.welcomeTitle', {
          tenantName,
          name: displayName || userName || '',
        })
      : t('actionSheets.depositOnboarding.depositMoney.title')
  function changeMethod(amount?: number) {
    setTyped(amount)
    navigation.navigate('DepositMethodOnboardingFormSheet', { onPressDepositMethod: setChosenId, step, totalSteps })
  }

  const skipButton = (
    <Button
      type="tertiary"
      title={t('actionSheets.depositOnboarding.depositMoney.skipButton')}
      onPress={() => endDeposit()}
    />
  )

  return (
    <OnboardingFormSheetLayout step={step} totalSteps={totalSteps}>
      <DepositSheetHeader
        title={title}
        description={t('actionSheets.depositOnboarding.depositMoney.descriptionLabel')}
      />
      {limitOutcome && (
        <View role="alert">
          <Note variant={limitOutcome.type} description={limitOutcome.description} />
        </View>
      )}
      <ReadContent
        read={methods}
        loader={<LowBalanceDepositContentLoader />}
        failure={{
          header: t('actionSheets.depositOnboarding.depositMoney.errorStateHeader'),
          informationText: t('actionSheets.depositOnboarding.depositMoney.errorStateInformationText'),
        }}
      >
        {offered => {
          const id = chosenId ?? findUsualMethod(offered)?.id ?? ''
          return (
            <DepositAmountSelection
              key={id}
              variant="onboarding"
              depositMethodId={id}
              amount={typed}
              onPressChange={offered.length > 1 ? changeMethod : undefined}
            >
              {skipButton}
            </DepositAmountSelection>
          )
        }}
      </ReadContent>
      {!methods.data?.length && <SheetFooter>{skipButton}</SheetFooter>}
    </OnboardingFormSheetLayout>
  )
}
