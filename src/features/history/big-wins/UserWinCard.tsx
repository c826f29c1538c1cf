import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { format } from '@/base/format/format'
import { formatNumber } from '@/base/format/number'
import { Typography } from '@/design-system/atoms/Typography'
import { Card } from '@/design-system/components/Card'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useFormatMoment } from '@/i18n/useFormatMoment'
import { useTranslation } from '@/i18n/useTranslation'
import type { UserSportsWin } from '@/store/operations/account'

type UserWinCardProps = {
  name: string
  win: Pick<UserSportsWin, 'win' | 'multiplier' | 'timestamp'>
  /** Before the multiplier. */
  icon?: ReactNode
  onPress?: () => void
  children: ReactNode
}

/** What all wins have in common: a name, a time, the amount and how it multiplied the stake. */
export function UserWinCard({ name, win: { win, multiplier, timestamp }, icon, onPress, children }: UserWinCardProps) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const formatMoment = useFormatMoment()
  return (
    <Card enableGutters role={undefined} accessible={false} onPress={onPress} contentContainerStyle={styles.card}>
      <View style={styles.head}>
        <Typography.Display4 numberOfLines={2} style={styles.name}>
          {name}
        </Typography.Display4>
        <Typography.Subtitle1 type="secondary" numberOfLines={1}>
          {formatMoment(timestamp)}
        </Typography.Subtitle1>
      </View>
      <WinFigure label={t('profile.myBigWins.winLabel')}>
        <Typography.Display4 style={styles.win}>{format(win, appLanguage)}</Typography.Display4>
      </WinFigure>
      <WinFigure label={t('profile.myBigWins.multiplierLabel')}>
        {icon}
        <Typography.Display6>{`${formatNumber(multiplier, appLanguage, { maximumFractionDigits: 2 })}x`}</Typography.Display6>
      </WinFigure>
      {children}
    </Card>
  )
}

/** A figure of a win behind its name. */
export const WinFigure = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.figure}>
    <Typography.Display6 style={styles.label}>{label}</Typography.Display6>
    {children}
  </View>
)

const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  card: { gap: gridSize() },
  head: { flexDirection: 'row', alignItems: 'baseline', gap: gridSize(2) },
  name: { flex: 1, fontWeight: 'bold' },
  figure: { flexDirection: 'row', alignItems: 'center', gap: gridSize(0.5) },
  label: { flex: 1 },
  win: { fontWeight: 'bold', color: color.text['success-primary'] },
}))
