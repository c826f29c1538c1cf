import { View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Typography } from '@/design-system/atoms/Typography'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { GameInfoItem } from './GameInfoItem'

const LEVELS = [1, 2, 3, 4, 5]

/** A star for every whole level. */
export function GameInfoVolatilityItem({ volatility }: { volatility: number }) {
  const { t } = useTranslation()
  const { text, surface } = useUnistyles().theme.color
  const label = t('actionSheets.gameInfo.volatilityLabel')

  return (
    <GameInfoItem>
      <View accessible aria-label={`${label}${Math.floor(volatility)}/${LEVELS.length}`} style={styles.content}>
        <Typography.Subtitle2 numberOfLines={1} style={styles.label}>
          {label.trim()}
        </Typography.Subtitle2>
        {LEVELS.map(level => (
          <IconSvg
            key={level}
            source={IconSource.StarFilled}
            size={12}
            color={level <= volatility ? text.action['active-default'] : surface.action.disabled}
          />
        ))}
      </View>
    </GameInfoItem>
  )
}

const styles = StyleSheet.create(({ spacing }) => ({
  content: { flexDirection: 'row', alignItems: 'center' },
  label: { marginRight: spacing.gridSize(0.5) },
}))
