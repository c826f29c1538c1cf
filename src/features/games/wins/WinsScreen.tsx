import { useState } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { useNow } from '@/base/time/useNow'
import { DatePickerInput } from '@/common/forms/DatePickerInput'
import { ContentColumn } from '@/common/layout/ContentColumn'
import { ReadList } from '@/common/reads/ReadList'
import { useConfiguration } from '@/core/contentful/useConfiguration'
import { useParams } from '@/core/screens/useParams'
import { Gap } from '@/design-system/atoms/Gap'
import { SegmentedControl } from '@/design-system/components/SegmentedControl'
import { useTranslation } from '@/i18n/useTranslation'
import { useGetRecentWins, useGetTopWins } from '@/store/api/general'
import type { WinEntry } from '@/store/operations/general'
import { WinCard } from './WinCard'
import { getFirstRange, isTopWins, toWinsParams, withDays } from './winsParams'

const REFRESH_MS = 100_000
const TOP_WINS = 1

/** What players have won last, and the highest wins between two days. */
export function WinsScreen() {
  const { t } = useTranslation()
  const route = useParams('Wins') ?? {}
  const params = toWinsParams(route)
  const variant = useConfiguration().data?.winningsVariant
  const [selectedView, selectView] = useState(isTopWins(route) ? TOP_WINS : 0)
  const firstRange = getFirstRange(params, useNow())
  // Up to today, until the player chooses one of the days.
  const [chosen, setChosen] = useState<typeof firstRange>()
  const { start, end } = chosen ?? firstRange

  const isTop = selectedView === TOP_WINS
  const recentWins = useGetRecentWins(params, { query: { enabled: !isTop, refetchInterval: REFRESH_MS } })
  const topWins = useGetTopWins(withDays(params, { start, end }), {
    query: { enabled: isTop, refetchInterval: REFRESH_MS },
  })

  return (
    <ReadList
      read={isTop ? topWins : recentWins}
      getId={getId}
      keyExtractor={getKey}
      renderItem={win => (
        <ContentColumn>
          <WinCard win={win} variant={variant} />
        </ContentColumn>
      )}
      placeholder={
        <ContentColumn>
          <WinCard variant={variant} />
        </ContentColumn>
      }
      empty={t('games.wins.emptyStateTitle')}
      header={
        <ContentColumn style={styles.header}>
          <SegmentedControl
            options={[t('games.wins.recentWinsTab'), t('games.wins.topWinsTab')]}
            selectedIndex={selectedView}
            onChange={selectView}
          />
          {isTop && (
            <View style={styles.dates}>
              <View style={styles.date}>
                <DatePickerInput
                  label={t('games.wins.startDatePickerInputLabel')}
                  value={start}
                  onValueChange={day => setChosen({ start: day, end })}
                />
              </View>
              <View style={styles.date}>
                <DatePickerInput
                  label={t('games.wins.endDatePickerInputLabel')}
                  value={end}
                  onValueChange={day => setChosen({ start, end: day })}
                />
              </View>
            </View>
          )}
        </ContentColumn>
      }
      withCardSpacing={false}
      ItemSeparatorComponent={Gap}
    />
  )
}

const getId = ({ gameId, timestamp }: WinEntry) => `${gameId}-${timestamp}`
/** A game can pay out twice in a second. */
const getKey = (win: WinEntry | undefined, index: number) => `${win && getId(win)}-${index}`

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  header: { marginBottom: gridSize(2) },
  dates: { flexDirection: 'row', gap: gridSize() },
  date: { flex: 1 },
}))
