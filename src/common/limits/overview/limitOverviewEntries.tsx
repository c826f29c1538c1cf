import type { ComponentType } from 'react'
import { type EUserLimitV2Period, EUserLimitV2Type } from '@/base/enums'
import { format } from '@/base/format/format'
import { useLicence } from '@/core/settings/useLicence'
import { IconSource } from '@/design-system/icons'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useLocale } from '@/i18n/useLocale'
import { findTextKey, useTranslation } from '@/i18n/useTranslation'
import type { UserLimitOverview } from '@/store/operations/account'
import { formatSessionLimit } from '../formatSessionLimit'
import { useStrictestLimit } from '../useStrictestLimit'
import { LimitOverviewContainer } from './LimitOverviewContainer'

/** The limits, or nothing while they load. */
type EntryProps = { limitInfo: UserLimitOverview | undefined }

function usePeriodText(period?: EUserLimitV2Period) {
  const { t } = useTranslation()
  const key = findTextKey('common.period', period)
  return key ? t(key) : ''
}

function useFormatMoney() {
  const { appLanguage } = useAppLanguage()
  return (amount: number) => format(amount, appLanguage)
}

function DepositLimitsOverview({ limitInfo }: EntryProps) {
  const { t } = useTranslation()
  const { limit, period } = useStrictestLimit(
    limitInfo?.currentDailyDepositLimit,
    limitInfo?.currentWeeklyDepositLimit,
    limitInfo?.currentMonthlyDepositLimit,
  )
  return (
    <LimitOverviewContainer
      isLoading={!limitInfo}
      currentLimit={limit}
      formatValue={useFormatMoney()}
      limitIcon={IconSource.HandCoins}
      limitTitle={t('actionSheets.limitOverview.depositLimitsTitle', { period: usePeriodText(period) })}
    />
  )
}

function SessionLimitsOverview({ limitInfo }: EntryProps) {
  const { t } = useTranslation()
  const locale = useLocale()
  const { limit, period } = useStrictestLimit(
    limitInfo?.currentDailyLoginSessionLimit,
    limitInfo?.currentWeeklyLoginSessionLimit,
    limitInfo?.currentMonthlyLoginSessionLimit,
  )
  return (
    <LimitOverviewContainer
      isLoading={!limitInfo}
      currentLimit={limit}
      formatValue={seconds => formatSessionLimit(seconds, locale) ?? t('actionSheets.limitOverview.sessionZeroMinutes')}
      limitIcon={IconSource.ClockCountdown}
      limitTitle={t('actionSheets.limitOverview.sessionLimitsTitle', { period: usePeriodText(period) })}
    />
  )
}

function BalanceLimitsOverview({ limitInfo }: EntryProps) {
  const { t } = useTranslation()
  return (
    <LimitOverviewContainer
      isLoading={!limitInfo}
      currentLimit={limitInfo?.currentBalanceLimit}
      formatValue={useFormatMoney()}
      limitIcon={IconSource.Coins}
      limitTitle={t('actionSheets.limitOverview.balanceLimitsTitle')}
    />
  )
}

function LimitInfoNetDepositLimits({ limitInfo }: EntryProps) {
  const { t } = useTranslation()
  const { hasLegalNetDepositLimit } = useLicence()
  const { limit, period } = useStrictestLimit(
    limitInfo?.currentDailyNetDepositLimit,
    limitInfo?.currentWeeklyNetDepositLimit,
    limitInfo?.currentMonthlyNetDepositLimit,
  )
  const title = t('actionSheets.limitOverview.netDepositLimitsTitle', { period: usePeriodText(period) })
  return (
    <LimitOverviewContainer
      isLoading={!limitInfo}
      currentLimit={limit}
      formatValue={useFormatMoney()}
      limitIcon={IconSource.Wallet}
      limitTitle={hasLegalNetDepositLimit ? t('actionSheets.limitOverview.netDepositLimitsNLTitle') : title}
    />
  )
}

/** In the order in which they are shown. */
export const limitOverviewEntries: { type: EUserLimitV2Type; Entry: ComponentType<EntryProps> }[] = [
  { type: EUserLimitV2Type.DepositLimit, Entry: DepositLimitsOverview },
  { type: EUserLimitV2Type.LoginSessionLimit, Entry: SessionLimitsOverview },
  { type: EUserLimitV2Type.BalanceLimit, Entry: BalanceLimitsOverview },
  { type: EUserLimitV2Type.NetDepositLimit, Entry: LimitInfoNetDepositLimits },
]
