import { useNavigation } from '@react-navigation/native'
import { EUserLimitV2Period } from '@/base/enums'
import { DepositLimitCard } from '@/common/limits/DepositLimitCard'
import type { LimitsChat } from '@/common/limits/DepositLimitStatusNote'
import { LimitCardsContentLoader } from '@/common/limits/LimitCard'
import { getDepositLimitForPeriod, useActiveDepositLimits } from '@/common/limits/useActiveDepositLimits'
import { useLimitConfigurationsRead } from '@/common/limits/useLimitConfigurations'
import { ReadContent } from '@/common/reads/ReadContent'
import { joinReads } from '@/core/reading/joinReads'
import { getLicenceRules } from '@/core/settings/licenceRules'
import { useConfigurationSettingsRead } from '@/core/settings/useConfigurationSettings'
import { Button } from '@/design-system/atoms/Button'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { DepositLimitExceedRequest } from './DepositLimitExceedRequest'
import { canAdjustLimits, hasGeneralBan } from './depositLimitRules'
import { SpecialExportLimitDGOJ } from './SpecialExportLimitDGOJ'

/** The deposit limits of all periods, with what the licence has to say about them. */
export function DepositLimitCards(chat: LimitsChat) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const configurations = useLimitConfigurationsRead()
  const read = joinReads({
    limits: useActiveDepositLimits(),
    configurations,
    settings: useConfigurationSettingsRead(),
  })
  const offered = configurations.data?.depositLimitConfigurations

  return (
    <ReadContent
      read={read}
      loader={
        <LimitCardsContentLoader
          count={offered?.enabledPeriods?.length}
          areChangedTogether={offered?.multiLimitUpdateEnabled}
        />
      }
    >
      {({ limits, configurations: { depositLimitConfigurations: configurations }, settings }) => {
        const licence = getLicenceRules(settings.regulatorSettings?.regulator)
        const isBanned = hasGeneralBan(licence, limits)
        return (
          <>
            {isBanned && (
              <SpecialExportLimitDGOJ
                permission={limits.userCanUpdateToSpecialLimitPermissions}
                configurations={configurations}
              />
            )}
            {Object.values(EUserLimitV2Period).map(period => (
              <DepositLimitCard
                key={period}
                {...chat}
                period={period}
                depositLimit={getDepositLimitForPeriod(limits, period)}
                suppressCooldownWarning={isBanned}
              />
            ))}
            {canAdjustLimits(configurations) && (
              <Button
                iconLeft={IconSource.PencilSimple}
                title={t('profile.responsibleGaming.depositLimits.multiLimit.adjustLimitsButton')}
                onPress={() => navigation.navigate('MultiDepositLimits')}
              />
            )}
            {licence.needsBankConsentForLimits && <DepositLimitExceedRequest />}
          </>
        )
      }}
    </ReadContent>
  )
}
