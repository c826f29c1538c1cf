import { useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { EntryBoundary } from '@/common/reads/EntryBoundary'
import { ErrorStateActions } from '@/common/reads/ErrorStateActions'
import { MissingPage } from '@/common/reads/MissingPage'
import type { SlidersLayoutFragment } from '@/core/contentful'
import { useGradualCount } from '@/features/games/grids/useGradualCount'
import { useTranslation } from '@/i18n/useTranslation'
import { getSliderMargins } from './getSliderMargins'
import { getSliderComponent, isKnownSlider } from './sliderComponents'
import { hasRowFailed, useHaveAllRowsFailed } from './useHaveAllRowsFailed'
import { useRefetchLobby } from './useRefetchLobby'

/** Drawn at once, so that games are in view soonest; the next ones follow right after. */
const FIRST = 1
/** So many with something to show fill a tablet; the others wait, with their requests, until the player moves on. */
const BEFORE_SCROLL = 5

/** The rows of the lobby. */
export function SlidersTab({ config, hasScrolled }: { config: SlidersLayoutFragment; hasScrolled: boolean }) {
  const { t } = useTranslation()
  const haveAllFailed = useHaveAllRowsFailed()
  const refetchLobby = useRefetchLobby()
  const client = useQueryClient()
  const entries = config.slidersCollection?.items.filter(item => item !== null).filter(isKnownSlider) ?? []
  const [blankRows, setBlankRows] = useState<readonly number[]>([])
  const total = hasScrolled && !haveAllFailed ? entries.length : BEFORE_SCROLL + blankRows.length
  const count = useGradualCount(total, { first: FIRST, step: 1 })
  const isLost = haveAllFailed && count >= total

  /** Notes which rows are empty, such as those for players only: more are then drawn, unless a request has failed. */
  function noteHeight(index: number, height: number) {
    const isBlank = !height && !hasRowFailed(client)
    setBlankRows(rows =>
      rows.includes(index) === isBlank ? rows : isBlank ? [...rows, index] : rows.filter(row => row !== index),
    )
  }

  if (!entries.length) return <MissingPage />
  return (
    <View style={styles.column}>
      {isLost && (
        <ErrorStateActions
          header={t('games.errorStateHeader')}
          informationText={t('games.errorStateInformationText')}
          reload={refetchLobby}
          containerStyle={styles.error}
        />
      )}
      {entries.map((entry, index) => {
        const Slider = getSliderComponent(entry)
        // Nothing comes in the place of rows that wait for a reload.
        if (index >= count || !Slider)
          return isLost ? null : <View key={`placeholder-${index}`} style={styles.placeholder} />
        const name = 'name' in entry ? entry.name : ''
        return (
          <View key={`${name}-${index}`} onLayout={({ nativeEvent }) => noteHeight(index, nativeEvent.layout.height)}>
            <EntryBoundary entry={entry}>
              <Slider config={entry} style={getSliderMargins(entries, index)} />
            </EntryBoundary>
          </View>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  column: { paddingVertical: gridSize() },
  placeholder: { height: gridSize(20) },
  error: { paddingVertical: gridSize(4) },
}))
