import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Typography } from '@/design-system/atoms/Typography'
import { MAX_LEVEL, Stars } from '@/features/games/cards/Stars'
import { useTranslation } from '@/i18n/useTranslation'
import { GameInfoItem } from './GameInfoItem'

/** A star for every whole level. */
export function GameInfoVolatilityItem({ volatility }: { volatility: number }) {
  const { t } = useTranslation()
  const level = Math.min(Math.floor(volatility), MAX_LEVEL)
  const label = t('actionSheets.gameInfo.volatilityLabel')

  return (
    <GameInfoItem>
      <View accessible aria-label={`${label}${level}/${MAX_LEVEL}`} style={styles.content}>
        <Typography.Subtitle2 numberOfLines={1} style={styles.label}>
          {label.trim()}
        </Typography.Subtitle2>
        <Stars level={level} />
      </View>
    </GameInfoItem>
  )
}

const styles = StyleSheet.create(({ spacing }) => ({
  content: { flexDirection: 'row', alignItems: 'center' },
  label: { marginRight: spacing.gridSize(0.5) },
}))
