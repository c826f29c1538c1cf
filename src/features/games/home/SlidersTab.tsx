import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { ErrorStateActions } from '@/common/ErrorStateActions'
import type { SlidersLayoutFragment } from '@/core/contentful'
import { useGradualCount } from '@/features/games/grids/useGradualCount'
import { useTranslation } from '@/i18n/useTranslation'
import { getSliderMargins } from './getSliderMargins'
import { getSliderComponent, isKnownSlider } from './sliderComponents'
import { useHaveAllRowsFailed } from './useHaveAllRowsFailed'
import { useRefetchLobby } from './useRefetchLobby'

/** Drawn at once, so that games are in view soonest; the next ones follow right after. */
const FIRST = 1
/** These fill that of a tablet; the others wait, with their requests, until the player moves towards them. */
const BEFORE_SCROLL = 5

/** The rows of the lobby. */
export function SlidersTab({ config, hasScrolled }: { config: SlidersLayoutFragment; hasScrolled: boolean }) {
  const { t } = useTranslation()
  const haveAllFailed = useHaveAllRowsFailed()
  const refetchLobby = useRefetchLobby()
  const entries = config.slidersCollection?.items.filter(item => item !== null).filter(isKnownSlider) ?? []
  const total = hasScrolled && !haveAllFailed ? entries.length : BEFORE_SCROLL
  const count = useGradualCount(total, { first: FIRST, step: 1 })

  return (
    <View style={styles.column}>
      {haveAllFailed && count >= total && (
        <ErrorStateActions
          header={t('games.errorStateHeader')}
          informationText={t('games.errorStateInformationText')}
          reload={refetchLobby}
          containerStyle={styles.error}
        />
      )}
      {entries.map((entry, index) => {
        const Slider = getSliderComponent(entry)
        if (index >= count || !Slider) return <View key={`placeholder-${index}`} style={styles.placeholder} />
        const name = 'name' in entry ? entry.name : ''
        return <Slider key={`${name}-${index}`} config={entry} style={getSliderMargins(entries, index)} />
      })}
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  column: { paddingVertical: gridSize() },
  placeholder: { height: gridSize(20) },
  error: { paddingVertical: gridSize(4) },
}))
