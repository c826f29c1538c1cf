import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { EUserLimitV2Period } from '@/base/enums'
import { capitalize } from '@/base/format/capitalize'
import { format } from '@/base/format/format'
import { Button } from '@/design-system/atoms/Button'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Typography } from '@/design-system/atoms/Typography'
import { IconSource } from '@/design-system/icons'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import type { UserLimitV2 } from '@/store/operations/deposit-limits'
import { getLimitFigures } from './getLimitCard'
import { LimitCard } from './LimitCard'
import { useDetailedUserLimitStatus } from './overview/useDetailedUserLimitStatus'
import { useUserLimitPeriodName } from './useUserLimitPeriodName'

/** The limit on deposits less withdrawals; only a financial verification raises it. Don't draw it before the answer is there. */
export function NetDepositLimitCard({ netDepositLimit }: { netDepositLimit?: UserLimitV2 }) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const { icon } = useUnistyles().theme.color
  const navigation = useNavigation()
  const status = useDetailedUserLimitStatus(netDepositLimit)
  const periodName = useUserLimitPeriodName(EUserLimitV2Period.Monthly)
  const { value, left, fill } = getLimitFigures(netDepositLimit)

  return (
    <LimitCard
      title={t('profile.responsibleGaming.netDepositLimit.limitTitle', { period: capitalize(periodName) })}
      value={value ? format(value, appLanguage) : undefined}
      notSet={t('profile.responsibleGaming.netDepositLimit.noActiveLimitForPeriodText')}
      left={t('profile.responsibleGaming.netDepositLimit.amountLeftText', { amount: format(left, appLanguage) })}
      fill={value ? fill : undefined}
    >
      {!!value && !!status && (
        <View style={styles.status}>
          <IconSvg source={IconSource.Info} color={icon['warning-primary']} />
          <Typography.Subtitle1 style={styles.statusText}>{status}</Typography.Subtitle1>
        </View>
      )}
      <Button
        title={t('profile.responsibleGaming.netDepositLimit.updateFinancialVerificationButton')}
        onPress={() => navigation.navigate('FinancialVerification')}
        style={styles.button}
      />
    </LimitCard>
  )
}

const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  status: { flexDirection: 'row', gap: gridSize(), marginTop: gridSize() },
  statusText: { flex: 1, color: color.text['warning-primary'] },
  button: { marginTop: gridSize() },
}))
