import { View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { CheckboxListItem } from './CheckboxListItem'
import { toggle } from './toggle'

const LEVELS = [1, 2, 3, 4, 5]

type VolatilityFilterProps = { volatility?: number[]; onToggle: (volatility: number[] | undefined) => void }

export function VolatilityFilter({ volatility = [], onToggle }: VolatilityFilterProps) {
  const { t } = useTranslation()
  const { surface } = useUnistyles().theme.color

  function toggleLevel(level: number) {
    const levels = toggle(volatility, level)
    onToggle(levels.length ? levels : undefined)
  }

  return LEVELS.map(level => (
    <CheckboxListItem
      key={level}
      label={`${t('games.search.filterVolatilityListItemTitle')} ${level}/${LEVELS.length}`}
      isChecked={volatility.includes(level)}
      onToggle={() => toggleLevel(level)}
    >
      <View style={styles.stars}>
        {LEVELS.slice(0, level).map(star => (
          <IconSvg key={star} source={IconSource.StarFilled} size={18} color={surface['brand-primary']} />
        ))}
      </View>
    </CheckboxListItem>
  ))
}

const styles = StyleSheet.create(({ spacing }) => ({ stars: { flexDirection: 'row', gap: spacing.gridSize() } }))
