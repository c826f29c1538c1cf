import { View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { format } from '@/base/format/format'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Stamp } from '@/design-system/atoms/Stamp'
import { Typography } from '@/design-system/atoms/Typography'
import type { IconSource } from '@/design-system/icons'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { GameInfoItemContentLoader } from './GameInfoItemContentLoader'

type Props = { icon: IconSource; label: string; isEligible?: boolean; amount?: number }

/** A balance, dimmed where the game does not take it. */
export function GameInfoBalanceItem({ icon, label, isEligible, amount }: Props) {
  const { appLanguage } = useAppLanguage()
  const { color } = useUnistyles().theme
  const isKnown = isEligible !== undefined && amount !== undefined
  const isDimmed = isKnown && !isEligible

  return (
    <View style={styles.row}>
      <IconSvg source={icon} size={20} color={isDimmed ? color.icon.action.disabled : color.icon.primary} />
      <Typography.Subtitle2 numberOfLines={1} style={[styles.label, isDimmed && styles.dimmed]}>
        {label}
      </Typography.Subtitle2>
      {isKnown ? (
        <Stamp
          type={isDimmed ? 'disabled' : 'neutral'}
          label={format(amount, appLanguage, { maximumFractionDigits: 2 })}
        />
      ) : (
        <GameInfoItemContentLoader />
      )}
    </View>
  )
}

const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: gridSize() },
  label: { flex: 1 },
  dimmed: { color: color.text.secondary },
}))
