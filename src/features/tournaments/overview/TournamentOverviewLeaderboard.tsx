import { ScrollView } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { ResourceType, TournamentAssets } from '@/core/contentful/resourceKeys'
import { useContentfulResourceByCodename } from '@/core/contentful/useContentfulResourceByCodename'
import { useTranslation } from '@/i18n/useTranslation'
import type { MultiplierTournamentV2 } from '@/store/operations/multiplier-tournaments'
import { TournamentOverviewLeaderboardRank } from './TournamentOverviewLeaderboardRank'

const trophies = [TournamentAssets.FirstPlace, TournamentAssets.SecondPlace, TournamentAssets.ThirdPlace]

/** The first three players, side by side. */
export function TournamentOverviewLeaderboard({ tournament }: { tournament: MultiplierTournamentV2 }) {
  const { t } = useTranslation()
  const { data: assets } = useContentfulResourceByCodename({ codename: ResourceType.Tournament })
  const players = tournament.topPlayers?.slice(0, trophies.length)
  if (!players?.length) return null
  return (
    <ScrollView
      horizontal
      nestedScrollEnabled
      // Nothing in it can be focused, so keys would not scroll it.
      tabIndex={0}
      role="group"
      aria-label={t('promo.tournaments.details.leaderboardTitle')}
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.content}
    >
      {players.map((player, index) => (
        <TournamentOverviewLeaderboardRank key={index} player={player} trophy={assets[trophies[index]!]?.asset} />
      ))}
    </ScrollView>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  // Players leave the row at the edges of the card.
  row: { flexGrow: 0, marginHorizontal: -gridSize(2) },
  content: { alignItems: 'flex-end', gap: gridSize(), paddingHorizontal: gridSize(2) },
}))
