import { useNavigation } from '@react-navigation/native'
import { StyleSheet } from 'react-native-unistyles'
import { type EUserLimitV2Period, EUserLimitV2UpdateRequestType } from '@/base/enums'
import { capitalize } from '@/base/format/capitalize'
import { format } from '@/base/format/format'
import { formatDateTime } from '@/base/format/formatDateTime'
import { Typography } from '@/design-system/atoms/Typography'
import { Note } from '@/design-system/components/Note'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useLocale } from '@/i18n/useLocale'
import { useTranslation } from '@/i18n/useTranslation'
import type { UserLimitV2 } from '@/store/operations/deposit-limits'
import { ChangeDepositLimit } from './ChangeDepositLimit'
import { DepositLimitStatusNote, type LimitsChat } from './DepositLimitStatusNote'
import { getLimitActions, getLimitFigures, isBeingRemoved } from './getLimitCard'
import { LimitCard } from './LimitCard'
import { useLimitConfigurations } from './useLimitConfigurations'
import { useUserLimitPeriodName } from './useUserLimitPeriodName'

type DepositLimitCardProps = LimitsChat & {
  period: EUserLimitV2Period
  /** The limit as read; absent where the player has none. Don't draw the card before the answer is there. */
  depositLimit?: UserLimitV2
  suppressCooldownWarning?: boolean
  /** Shows the limit only, with a way to the screen that changes it. */
  hideTextInput?: boolean
}

/** The deposit limit of one period: what is left of it, what happens to it, and the way to change it. */
export function DepositLimitCard({
  period,
  depositLimit,
  suppressCooldownWarning,
  hideTextInput,
  ...chat
}: DepositLimitCardProps) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const { code } = useLocale()
  const navigation = useNavigation()
  const periodName = useUserLimitPeriodName(period)
  const configurations = useLimitConfigurations()?.depositLimitConfigurations
  if (!configurations?.enabledPeriods?.includes(period)) return null

  const { value, left, fill } = getLimitFigures(depositLimit)
  const actions = getLimitActions(depositLimit, configurations, { suppressCooldownWarning, hideTextInput })
  const endsAtSeconds = depositLimit?.currentLimit?.enhancedStatusDetails?.currentLimitEstimatedEndDate
  const blockedUntilSeconds = depositLimit?.canUpdateToSpecialLimit?.notAllowedUntil

  function getAction() {
    if (actions.canChangeElsewhere)
      return {
        title: t('profile.responsibleGaming.depositLimits.changeLimitButton'),
        onPress: () => navigation.navigate('DepositLimits'),
      }
    if (!actions.canCancel) return undefined
    return {
      title: t('profile.responsibleGaming.depositLimits.cancelLimitButton'),
      onPress: () =>
        navigation.navigate('DepositLimitConfirmationFormSheet', {
          period,
          updateRequestType: EUserLimitV2UpdateRequestType.Cancel,
        }),
    }
  }

  return (
    <LimitCard
      title={t('profile.responsibleGaming.depositLimits.limitTitle', { period: capitalize(periodName) })}
      value={value ? format(value, appLanguage) : undefined}
      notSet={t('profile.responsibleGaming.depositLimits.notSetText')}
      left={t('profile.responsibleGaming.depositLimits.amountLeftText', { amount: format(left, appLanguage) })}
      fill={fill}
      action={getAction()}
    >
      {!!endsAtSeconds && !actions.isAwaitingTest && !isBeingRemoved(depositLimit) && (
        <Typography.Display6>
          {t('profile.responsibleGaming.depositLimits.newLimitActiveFromLabel', {
            date: formatDateTime(endsAtSeconds * 1000, code),
          })}
        </Typography.Display6>
      )}
      <DepositLimitStatusNote {...chat} depositLimit={depositLimit} style={styles.note} />
      {actions.isCoolingDown && !!blockedUntilSeconds && (
        <Note
          variant="warning"
          description={t('profile.responsibleGaming.depositLimits.declineCooldownWarning', {
            dateUntil: formatDateTime(blockedUntilSeconds * 1000, code),
          })}
          style={styles.note}
        />
      )}
      {actions.canChangeHere && (
        <ChangeDepositLimit period={period} depositLimit={depositLimit} isCoolingDown={actions.isCoolingDown} />
      )}
    </LimitCard>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({ note: { marginTop: gridSize() } }))
