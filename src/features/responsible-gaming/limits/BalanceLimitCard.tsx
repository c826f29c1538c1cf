import { StyleSheet } from 'react-native-unistyles'
import { format } from '@/base/format/format'
import { formatNumber } from '@/base/format/number'
import { getLimitFigures, isBeingRemoved, isUnchanged } from '@/common/limits/getLimitCard'
import { LimitCard } from '@/common/limits/LimitCard'
import { LimitForm } from '@/common/limits/LimitForm'
import { checkLimit, getLimitBounds } from '@/common/limits/limitRules'
import { Typography } from '@/design-system/atoms/Typography'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useFormatMoment } from '@/i18n/useFormatMoment'
import { useTranslation } from '@/i18n/useTranslation'
import { useGetActiveBalanceLimitV2Hook, useRequestBalanceLimitUpdateHook } from '@/store/api/balance-limits'
import type { LimitConfigurations } from '@/store/operations/configuration'
import type { UserLimitV2 } from '@/store/operations/deposit-limits'
import { useConfirmLimitChange } from './useConfirmLimitChange'

type BalanceLimitCardProps = {
  limit: UserLimitV2
  configurations: LimitConfigurations['balanceLimitConfigurations']
}

/** The most money that the account may hold, with the ways to change or cancel it. */
export function BalanceLimitCard({ limit, configurations }: BalanceLimitCardProps) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const formatMoment = useFormatMoment()
  const readLimit = useGetActiveBalanceLimitV2Hook()
  const { confirm, isRunning } = useConfirmLimitChange({
    kind: 'balanceLimits',
    toastId: 'ChangeBalanceLimitToast',
    send: useRequestBalanceLimitUpdateHook(),
    readLimit: () => readLimit(),
  })

  const { currentLimit, currentValue, upcomingLimit, maxValue } = limit
  // The record of the balance limit has the used amount next to `currentLimit`, not inside it as for other limits.
  const { value, left, fill } = getLimitFigures({ currentLimit: { ...currentLimit, currentValue } })
  const endsAtSeconds = currentLimit?.enhancedStatusDetails?.currentLimitEstimatedEndDate
  const canCancel = currentLimit?.allowedToCancel ?? configurations?.allowedToCancel
  const bounds = getLimitBounds(configurations?.minimumLimit, configurations?.maximumLimit, maxValue)

  function check(entered?: number) {
    const rule = checkLimit(entered, bounds) ?? (isUnchanged(entered, limit) ? 'notSameAsCurrent' : undefined)
    if (!rule) return undefined
    return t(`profile.responsibleGaming.balanceLimits.amountValidation.${rule === 'positive' ? 'valid' : rule}`, {
      amount: formatNumber(rule === 'minAmount' ? bounds.min : bounds.max, appLanguage),
    })
  }

  const cancel = () =>
    confirm(
      { updateRequestType: 'Cancel' },
      {
        title: t('profile.responsibleGaming.balanceLimits.cancelBalanceLimitBottomSheetTitle'),
        description: t('profile.responsibleGaming.balanceLimits.cancelBalanceLimitBottomSheetDescription'),
      },
    )

  return (
    <LimitCard
      title={t('profile.responsibleGaming.balanceLimits.balanceLimit')}
      value={value ? format(value, appLanguage) : undefined}
      notSet={t('profile.responsibleGaming.balanceLimits.notSetText')}
      left={t('profile.responsibleGaming.balanceLimits.amountLeftText', { amount: format(left, appLanguage) })}
      fill={fill}
      action={
        canCancel && {
          title: t('profile.responsibleGaming.balanceLimits.cancelLimitButton'),
          onPress: cancel,
          loading: isRunning,
        }
      }
    >
      {!!endsAtSeconds &&
        (upcomingLimit?.value && !isBeingRemoved(limit) ? (
          <Typography.Display6>
            {t('profile.responsibleGaming.balanceLimits.upcomingLimitUpdateText', {
              amount: format(upcomingLimit.value, appLanguage),
              date: formatMoment(endsAtSeconds)!,
            })}
          </Typography.Display6>
        ) : (
          <Typography.Subtitle1 style={styles.expiring}>
            {t('profile.responsibleGaming.balanceLimits.expiring', { date: formatMoment(endsAtSeconds)! })}
          </Typography.Subtitle1>
        ))}
      {typeof maxValue === 'number' && bounds.max < Infinity && (
        <Typography.Subtitle1 type="secondary" style={styles.maximum}>
          {t('profile.responsibleGaming.balanceLimits.amountValidation.maxAmount', {
            amount: format(bounds.max, appLanguage),
          })}
        </Typography.Subtitle1>
      )}
      <LimitForm
        label={t('profile.responsibleGaming.balanceLimits.changeBalanceLimitLabel')}
        submitText={t('profile.responsibleGaming.balanceLimits.setBalanceLimitButton')}
        limitInForce={currentLimit?.value}
        check={check}
        isSending={isRunning}
        onSubmit={(entered, reset) =>
          confirm(
            { updateRequestType: 'Update', value: entered },
            {
              title: t('profile.responsibleGaming.balanceLimits.changeBalanceLimitBottomSheetTitle'),
              description: t('profile.responsibleGaming.balanceLimits.changeBalanceLimitBottomSheetDescription', {
                amount: format(entered, appLanguage),
              }),
            },
            reset,
          )
        }
      />
    </LimitCard>
  )
}

const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  expiring: { color: color.text['error-primary'] },
  maximum: { marginTop: gridSize() },
}))
