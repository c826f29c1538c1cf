import { useScrollToTop } from '@react-navigation/native'
import { useRef, useState } from 'react'
import type { ScrollView } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { StyleSheet } from 'react-native-unistyles'
import { ContentColumn } from '@/common/layout/ContentColumn'
import { Footer } from '@/common/web-pages/Footer'
import { useRefreshOnFocus } from '@/core/reading/useRefreshOnFocus'
import { RefreshControl } from '@/design-system/atoms/RefreshControl'
import { SafeAreaScrollView } from '@/design-system/components/SafeAreaScrollView'
import { SegmentedControl } from '@/design-system/components/SegmentedControl'
import { useTranslation } from '@/i18n/useTranslation'
import { useRefreshTournaments } from '../useRefreshTournaments'
import { ClosedTournamentsTab } from './ClosedTournamentsTab'
import { CurrentTournamentsTab } from './CurrentTournamentsTab'

const CURRENT = 0

/** All tournaments of the operator. */
export function TournamentsOverviewScreen() {
  const { t } = useTranslation()
  const { left, right } = useSafeAreaInsets()
  const [selectedIndex, setSelectedIndex] = useState(CURRENT)
  const { refetch, refetchByUser, isRefetchingByUser } = useRefreshTournaments()
  useRefreshOnFocus(refetch)
  const page = useRef<ScrollView>(null)
  useScrollToTop(page)

  return (
    <SafeAreaScrollView
      ref={page}
      contentContainerStyle={styles.page}
      refreshControl={<RefreshControl refreshing={isRefetchingByUser} onRefresh={refetchByUser} />}
    >
      <ContentColumn style={styles.column}>
        <SegmentedControl
          options={[t('promo.tournaments.currentTournamentsTab'), t('promo.tournaments.closedTournamentsTab')]}
          selectedIndex={selectedIndex}
          onChange={setSelectedIndex}
        />
        {selectedIndex === CURRENT ? <CurrentTournamentsTab /> : <ClosedTournamentsTab />}
      </ContentColumn>
      <Footer style={styles.footer(left, right)} />
    </SafeAreaScrollView>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  page: { paddingBottom: 0 },
  column: { flexGrow: 1 },
  /** As wide as the screen, past the page's sides. */
  footer: (left: number, right: number) => ({
    marginTop: gridSize(4),
    marginLeft: -gridSize(2) - left,
    marginRight: -gridSize(2) - right,
  }),
}))
