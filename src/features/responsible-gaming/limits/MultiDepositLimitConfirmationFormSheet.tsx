import { StackActions, useNavigation } from '@react-navigation/native'
import { format } from '@/base/format/format'
import { uncapitalize } from '@/base/format/uncapitalize'
import { navigationRef } from '@/core/links/navigationRef'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useParams } from '@/core/screens/useParams'
import { showPlayerToast } from '@/core/session/showPlayerToast'
import { BulletList } from '@/design-system/components/BulletList'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import { DepositLimitSheet } from './DepositLimitSheet'
import { groupIdenticalResults } from './limitUpdateResults'
import { useLimitResultTexts } from './useLimitResultTexts'
import { useSubmitDepositLimits } from './useSubmitDepositLimits'

/** Asks before several deposit limits are changed, and leads on to what came of it. */
export function MultiDepositLimitConfirmationFormSheet() {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const navigation = useNavigation()
  const { close } = useOwnScreen()
  const { batch } = useParams('MultiDepositLimitConfirmationFormSheet')
  const describe = useLimitResultTexts()

  const { run, isRunning } = useSubmitDepositLimits(results => {
    if (navigation.isFocused()) {
      // Closes the form, so that the screen with the limits lies below the results.
      navigation.dispatch(StackActions.popTo('DepositLimits'))
      navigationRef.navigate('MultiDepositLimitResultFormSheet', { results })
      return
    }
    close()
    for (const group of groupIdenticalResults(results)) {
      const { variant, title, description } = describe(group)
      showPlayerToast({ title, description, type: variant, id: `DepositLimitsToast-${group.periods.join()}` })
    }
  })

  /** Without results a toast tells, and the question is over. */
  const confirm = async () => void ((await run(batch)) ?? close())

  return (
    <DepositLimitSheet
      title={t('profile.responsibleGaming.depositLimits.multiLimit.confirmationTitle', { count: batch.length })}
      description={t('profile.responsibleGaming.depositLimits.multiLimit.confirmationDescription', {
        count: batch.length,
      })}
      isRunning={isRunning}
      onConfirm={confirm}
    >
      <BulletList
        bullet="•"
        typeStyle="display6"
        items={batch.map(({ period = 'Daily', value = 0 }) =>
          t('profile.responsibleGaming.depositLimits.multiLimit.confirmationRow', {
            period: t(`common.period.${uncapitalize(period)}`),
            amount: format(value, appLanguage),
          }),
        )}
      />
    </DepositLimitSheet>
  )
}
