import { useWindowDimensions, View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { ReadContent } from '@/common/reads/ReadContent'
import { FormSheetScrollView } from '@/design-system/components/FormSheetScrollView'
import { SheetFooter } from '@/design-system/components/SheetFooter'
import { TournamentButtons } from '../entry/TournamentButtons'
import { TournamentLeaderboardCard } from '../ranking/TournamentLeaderboardCard'
import { isMultiplierTournament, type Tournament } from '../tournamentKind'
import { useTournament } from '../useTournament'
import { GameRulesCard } from './GameRulesCard'
import { TournamentDetailsImage } from './TournamentDetailsImage'
import { TournamentHighlights } from './TournamentHighlights'
import { TournamentInfoHeader } from './TournamentInfoHeader'
import { TournamentInfoHeaderLoader } from './TournamentInfoHeaderLoader'
import { TournamentInfoRows } from './TournamentInfoRows'
import { TournamentTypeCaption } from './TournamentTypeCaption'

/** In a window of fewer points the banner scrolls away: with the buttons it would take half of it. */
const MIN_HEIGHT_FOR_STICKY_BANNER = 700

/** What a tournament is about, where the player stands in it, and the way in. */
export function TournamentDetailsSheet() {
  const read = useTournament()
  const tournament = read.data
  const image = tournament?.bannerImages?.imageItems?.[0]?.imageSourcePath
  const isBannerSticky = useWindowDimensions().height >= MIN_HEIGHT_FOR_STICKY_BANNER
  const banner =
    !tournament && read.isError ? undefined : (
      <TournamentDetailsImage image={image} style={!isBannerSticky && styles.banner} />
    )

  return (
    <FormSheetScrollView stickyHeader={isBannerSticky ? banner : undefined} contentContainerStyle={styles.content}>
      {!isBannerSticky && banner}
      <ReadContent read={read} loader={<Details />} failure={{ containerStyle: styles.failure }}>
        {data => <Details tournament={data} />}
      </ReadContent>
      {tournament && (
        <SheetFooter>
          <TournamentButtons hideShowDetailsButton tournament={tournament} />
        </SheetFooter>
      )}
    </FormSheetScrollView>
  )
}

/** Placeholders while there is no tournament yet. */
const Details = ({ tournament }: { tournament?: Tournament }) => (
  <>
    {tournament ? (
      <View>
        <TournamentInfoHeader tournament={tournament} />
        <TournamentTypeCaption tournament={tournament} />
      </View>
    ) : (
      <TournamentInfoHeaderLoader />
    )}
    <TournamentInfoRows tournament={tournament} />
    <TournamentLeaderboardCard tournament={tournament} />
    {isMultiplierTournament(tournament) && <TournamentHighlights tournament={tournament} />}
    <GameRulesCard />
  </>
)

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  content: { gap: gridSize(2), paddingTop: gridSize(3) },
  // From edge to edge, as above the content.
  banner: { marginTop: -gridSize(3), marginHorizontal: -gridSize(2) },
  failure: { paddingTop: gridSize(4) },
}))
