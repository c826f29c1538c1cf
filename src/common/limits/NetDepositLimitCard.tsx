import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { capitalize } from '@/core/base/capitalize'
import { format } from '@/core/base/format'
import { useAppLanguage } from '@/core/base/useAppLanguage'
import { useUserLimitPeriodName } from '@/core/limits/useUserLimitPeriodName'
import { Button } from '@/design-system/atoms/Button'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Progress } from '@/design-system/atoms/Progress'
import { Typography } from '@/design-system/atoms/Typography'
import { Card } from '@/design-system/components/Card'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { EUserLimitV2Period } from '@/store/enums'
import type { UserLimitV2 } from '@/store/records/deposit-limits'
import { getLimitFigures } from './getLimitCard'
import { useDetailedUserLimitStatus } from './useDetailedUserLimitStatus'

/** The limit on deposits less withdrawals; only a financial verification raises it. Don't draw it before the answer is there. */
export function NetDepositLimitCard({ netDepositLimit }: { netDepositLimit?: UserLimitV2 }) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const { icon } = useUnistyles().theme.color
  const navigation = useNavigation()
  const status = useDetailedUserLimitStatus(netDepositLimit)
  const periodName = useUserLimitPeriodName(EUserLimitV2Period.Monthly)
  const { value, left, fill } = getLimitFigures(netDepositLimit)
  const title = t('profile.responsibleGaming.netDepositLimit.limitTitle', { period: capitalize(periodName) })

  return (
    <Card enableGutters contentContainerStyle={styles.content}>
      <Typography.Subtitle1 style={[styles.bold, styles.title]}>{title}</Typography.Subtitle1>
      {value ? (
        <>
          <View style={styles.row}>
            <Typography.Display3 numberOfLines={1} style={styles.bold}>
              {format(value, appLanguage)}
            </Typography.Display3>
            <Typography.Display6 numberOfLines={1}>
              {t('profile.responsibleGaming.netDepositLimit.amountLeftText', { amount: format(left, appLanguage) })}
            </Typography.Display6>
          </View>
          <Progress aria-label={title} progress={fill} />
          {!!status && (
            <View style={styles.status}>
              <IconSvg source={IconSource.Info} color={icon['warning-primary']} />
              <Typography.Subtitle1 style={styles.statusText}>{status}</Typography.Subtitle1>
            </View>
          )}
        </>
      ) : (
        <Typography.Subtitle1>
          {t('profile.responsibleGaming.netDepositLimit.noActiveLimitForPeriodText')}
        </Typography.Subtitle1>
      )}
      <Button
        title={t('profile.responsibleGaming.netDepositLimit.updateFinancialVerificationButton')}
        onPress={() => navigation.navigate('FinancialVerification')}
        style={styles.button}
      />
    </Card>
  )
}

const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  content: { gap: gridSize() },
  bold: { fontWeight: 'bold' },
  title: { marginBottom: gridSize(0.5) },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    marginBottom: gridSize(0.5),
  },
  status: { flexDirection: 'row', gap: gridSize(), marginTop: gridSize() },
  statusText: { flex: 1, color: color.text['warning-primary'] },
  button: { marginTop: gridSize() },
}))
