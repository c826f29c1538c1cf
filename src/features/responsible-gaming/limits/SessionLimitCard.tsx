import type { EUserLimitV2Period } from '@/base/enums'
import { capitalize } from '@/base/format/capitalize'
import { formatDateTime } from '@/base/format/formatDateTime'
import { formatNumber } from '@/base/format/number'
import { uncapitalize } from '@/base/format/uncapitalize'
import { formatFullSessionLimit } from '@/common/limits/formatSessionLimit'
import { getLimitFigures } from '@/common/limits/getLimitCard'
import { LimitCard } from '@/common/limits/LimitCard'
import { LimitForm } from '@/common/limits/LimitForm'
import { checkLimit } from '@/common/limits/limitRules'
import { useUserLimitPeriodName } from '@/common/limits/useUserLimitPeriodName'
import { Typography } from '@/design-system/atoms/Typography'
import { IconSource } from '@/design-system/icons'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useLocale } from '@/i18n/useLocale'
import { useTranslation } from '@/i18n/useTranslation'
import {
  useGetActiveLoginSessionLimitsHook,
  useRequestLoginSessionLimitUpdateHook,
} from '@/store/api/login-session-limits'
import type { LoginSessionLimitConfigurations } from '@/store/operations/configuration'
import type { UserLimitV2 } from '@/store/operations/deposit-limits'
import { getSessionLimitBounds, toSeconds } from './sessionLimitRules'
import { useConfirmLimitChange } from './useConfirmLimitChange'

type SessionLimitCardProps = {
  period: EUserLimitV2Period
  limit?: UserLimitV2
  /** This time counts too. */
  secondsSinceRead: number
  configurations: LoginSessionLimitConfigurations
}

/** How long the player may be logged in within a period, with the ways to change or cancel it. */
export function SessionLimitCard({ period, limit, secondsSinceRead, configurations }: SessionLimitCardProps) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const locale = useLocale()
  const periodName = useUserLimitPeriodName(period)
  const readLimits = useGetActiveLoginSessionLimitsHook()
  const { confirm, isRunning } = useConfirmLimitChange({
    kind: 'sessionLimits',
    toastId: 'ChangeSessionLimitToast',
    send: useRequestLoginSessionLimitUpdateHook(),
    readLimit: async () => (await readLimits())[uncapitalize(period)],
  })
  const currentValue = (limit?.currentLimit?.currentValue ?? 0) + secondsSinceRead
  const { value, left, fill } = getLimitFigures({ currentLimit: { ...limit?.currentLimit, currentValue } })
  const leftText = formatFullSessionLimit(left, locale)
  const canCancel = !!value && limit?.currentLimit?.allowedToCancel && configurations.allowedToCancel
  const bounds = getSessionLimitBounds(configurations, period, limit?.maxValue)

  function check(entered?: number) {
    const rule = checkLimit(entered, bounds)
    if (!rule) return undefined
    return t(`profile.responsibleGaming.sessionLimits.amountValidation.${rule === 'positive' ? 'minAmount' : rule}`, {
      amount: formatNumber(rule === 'maxAmount' ? bounds.max : bounds.min, appLanguage),
    })
  }

  function change(entered: number, reset: () => void) {
    const seconds = toSeconds(period, entered)
    confirm(
      { updateRequestType: 'Update', period, value: seconds },
      {
        title: t('profile.responsibleGaming.sessionLimits.changeSessionLimitBottomSheetTitle', { period: periodName }),
        description: t('profile.responsibleGaming.sessionLimits.changeSessionLimitBottomSheetDescription', {
          period: periodName,
          timeframe: formatFullSessionLimit(seconds, locale),
        }),
      },
      reset,
    )
  }

  const cancel = () =>
    confirm(
      { updateRequestType: 'Cancel', period },
      {
        title: t('profile.responsibleGaming.sessionLimits.cancelSessionLimitBottomSheetTitle'),
        description: [
          capitalize(t('actionSheets.limitOverview.sessionLimitsTitle', { period: periodName })),
          t('profile.responsibleGaming.sessionLimits.cancelSessionLimitBottomSheetDescription'),
        ].join('\n'),
      },
    )

  return (
    <LimitCard
      title={t('profile.responsibleGaming.sessionLimits.limitTitle', { period: capitalize(periodName) })}
      value={value ? formatFullSessionLimit(value, locale) : undefined}
      notSet={t('profile.responsibleGaming.sessionLimits.notSetText')}
      left={leftText && t('profile.responsibleGaming.sessionLimits.amountLeftText', { amount: leftText })}
      fill={fill}
      action={
        canCancel && {
          title: t('profile.responsibleGaming.sessionLimits.cancelSessionLimitButton'),
          onPress: cancel,
          loading: isRunning,
        }
      }
    >
      <UpcomingSessionLimit period={periodName} change={limit?.upcomingLimit} />
      <LimitForm
        prefix={IconSource.Clock}
        postfix={t(
          `profile.responsibleGaming.sessionLimits.textInput.postfix.${period === 'Monthly' ? 'days' : 'hours'}`,
        )}
        label={t('profile.responsibleGaming.sessionLimits.changeSessionLimitLabel', { period: periodName })}
        submitText={t('profile.responsibleGaming.sessionLimits.saveSessionLimitButton', { period: periodName })}
        limitInForce={limit?.currentLimit?.value}
        check={check}
        isSending={isRunning}
        onSubmit={change}
      />
    </LimitCard>
  )
}

/** The change that was accepted and is still to come. */
function UpcomingSessionLimit({ period, change }: { period: string; change: UserLimitV2['upcomingLimit'] }) {
  const { t } = useTranslation()
  const locale = useLocale()
  const { estimatedStartDate, requestType, value } = change ?? {}
  if (!estimatedStartDate || (requestType !== 'Cancel' && !value)) return null

  const date = formatDateTime(estimatedStartDate * 1000, locale.code)
  return (
    <Typography.Display6>
      {requestType === 'Cancel'
        ? t('profile.responsibleGaming.sessionLimits.upcomingLimitCancelText', { period, date })
        : t('profile.responsibleGaming.sessionLimits.upcomingLimitUpdateText', {
            period,
            date,
            duration: formatFullSessionLimit(value!, locale),
          })}
    </Typography.Display6>
  )
}
