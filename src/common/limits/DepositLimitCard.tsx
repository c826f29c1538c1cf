import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { capitalize } from '@/core/base/capitalize'
import { format } from '@/core/base/format'
import { formatDateTime } from '@/core/base/formatDateTime'
import { useAppLanguage } from '@/core/base/useAppLanguage'
import { useLocale } from '@/core/base/useLocale'
import { useLimitConfigurations } from '@/core/limits/useLimitConfigurations'
import { useUserLimitPeriodName } from '@/core/limits/useUserLimitPeriodName'
import { Button, BUTTON_HEIGHT_GRIDSIZE } from '@/design-system/atoms/Button'
import { Progress } from '@/design-system/atoms/Progress'
import { Typography } from '@/design-system/atoms/Typography'
import { Card } from '@/design-system/components/Card'
import { Note } from '@/design-system/components/Note'
import { useTranslation } from '@/i18n/useTranslation'
import { type EUserLimitV2Period, EUserLimitV2UpdateRequestType } from '@/store/enums'
import type { UserLimitV2 } from '@/store/records/deposit-limits'
import { ChangeDepositLimit } from './ChangeDepositLimit'
import { DepositLimitStatusNote, type LimitsChat } from './DepositLimitStatusNote'
import { getLimitActions, getLimitFigures } from './getLimitCard'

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
  const title = t('profile.responsibleGaming.depositLimits.limitTitle', { period: capitalize(periodName) })

  return (
    <Card enableGutters>
      <Typography.Subtitle1 style={styles.bold}>{title}</Typography.Subtitle1>
      <View style={styles.row}>
        <Typography.Display3 numberOfLines={1} style={styles.bold}>
          {value ? format(value, appLanguage) : t('profile.responsibleGaming.depositLimits.notSetText')}
        </Typography.Display3>
        {actions.canCancel && (
          <Button
            type="secondary"
            title={t('profile.responsibleGaming.depositLimits.cancelLimitButton')}
            onPress={() =>
              navigation.navigate('DepositLimitConfirmationFormSheet', {
                period,
                updateRequestType: EUserLimitV2UpdateRequestType.Cancel,
              })
            }
          />
        )}
        {actions.canChangeElsewhere && (
          <Button
            type="secondary"
            title={t('profile.responsibleGaming.depositLimits.changeLimitButton')}
            onPress={() => navigation.navigate('DepositLimits')}
          />
        )}
      </View>
      <Progress aria-label={title} progress={fill} style={styles.bar} />
      {!!value && (
        <Typography.Display6 numberOfLines={1}>
          {t('profile.responsibleGaming.depositLimits.amountLeftText', { amount: format(left, appLanguage) })}
        </Typography.Display6>
      )}
      {!!endsAtSeconds && !actions.isAwaitingTest && (
        <Typography.Display6 style={styles.line}>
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
      {actions.canChangeHere && <ChangeDepositLimit period={period} />}
    </Card>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  bold: { fontWeight: 'bold' },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'flex-end',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    minHeight: gridSize(BUTTON_HEIGHT_GRIDSIZE),
    marginBottom: gridSize(),
  },
  bar: { marginVertical: gridSize() },
  line: { marginTop: gridSize() },
  note: { marginTop: gridSize(2) },
}))
