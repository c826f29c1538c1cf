import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useParams } from '@/core/screens/useParams'
import { Button } from '@/design-system/atoms/Button'
import { SheetFooter } from '@/design-system/components/SheetFooter'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { DepositGate } from '../DepositGate'
import { DepositMethodList } from '../methods/DepositMethodList'
import { DepositSheetHeader } from './DepositSheetHeader'
import { OnboardingFormSheetLayout } from './OnboardingFormSheetLayout'

/** Another method for the deposit form of the sheet below. */
export function DepositMethodOnboardingFormSheet() {
  const { t } = useTranslation()
  const { close } = useOwnScreen()
  const { onPressDepositMethod, ...steps } = useParams('DepositMethodOnboardingFormSheet')

  function choose(id: string) {
    onPressDepositMethod(id)
    close()
  }

  return (
    <OnboardingFormSheetLayout {...steps}>
      <DepositSheetHeader
        title={t('actionSheets.depositOnboarding.depositMethod.title')}
        description={t('actionSheets.depositOnboarding.depositMethod.descriptionLabel')}
      />
      <DepositGate>
        <DepositMethodList isOnboarding onPressMethod={choose} />
      </DepositGate>
      <SheetFooter>
        <Button
          type="tertiary"
          iconLeft={IconSource.ArrowLeft}
          title={t('actionSheets.depositOnboarding.depositMethod.goBackButton')}
          onPress={close}
        />
      </SheetFooter>
    </OnboardingFormSheetLayout>
  )
}
