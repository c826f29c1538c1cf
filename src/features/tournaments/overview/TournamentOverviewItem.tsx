import { memo } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { PromotionCardImage } from '@/common/promotions/cards/PromotionCardImage'
import { Pressable } from '@/design-system/atoms/Pressable'
import { TournamentPlayerCountStamp } from '../cards/TournamentPlayerCountStamp'
import { TournamentStakeRow } from '../cards/TournamentStakeRow'
import { TournamentStatus } from '../cards/TournamentStatus'
import { TournamentInfoHeader } from '../details/TournamentInfoHeader'
import { TournamentTypeCaption } from '../details/TournamentTypeCaption'
import { TournamentButtons } from '../entry/TournamentButtons'
import { isMultiplierTournament, type Tournament } from '../tournamentKind'
import { useTournamentDetails } from '../useTournamentDetails'
import { TournamentOverviewLeaderboard } from './TournamentOverviewLeaderboard'

/** A tournament as wide as its list, with what can be won and who leads. */
export const TournamentOverviewItem = memo(function TournamentOverviewItem({ tournament }: { tournament: Tournament }) {
  const { name, openDetails } = useTournamentDetails(tournament)
  const { imageSourcePath, thumbHash } = tournament.images?.imageItems?.[0] ?? {}
  return (
    <View style={styles.item}>
      <View style={styles.texts}>
        <PromotionCardImage
          hideFrozenOverlay
          image={imageSourcePath}
          thumbHash={thumbHash}
          accessibilityLabel={name}
          onPress={openDetails}
          containerStyle={styles.frame}
          style={styles.picture}
        >
          <TournamentPlayerCountStamp tournament={tournament} style={styles.players} />
        </PromotionCardImage>
        {/* The picture is the button that screen readers find. */}
        <Pressable accessible={false} onPress={openDetails} style={styles.texts}>
          <View>
            <TournamentInfoHeader tournament={tournament} />
            <TournamentTypeCaption tournament={tournament} />
          </View>
          <TournamentStakeRow tournament={tournament} />
        </Pressable>
      </View>
      {isMultiplierTournament(tournament) && <TournamentOverviewLeaderboard tournament={tournament} />}
      <View style={styles.actions}>
        <TournamentButtons hideShowDetailsWhenCannotRegister tournament={tournament} />
        <TournamentStatus tournament={tournament} />
      </View>
    </View>
  )
})

const styles = StyleSheet.create(({ radius, spacing: { gridSize } }) => ({
  item: { gap: gridSize(2) },
  texts: { gap: gridSize() },
  frame: { borderRadius: radius.sm },
  picture: { aspectRatio: 295 / 166 },
  players: { position: 'absolute', right: gridSize(), bottom: gridSize() },
  actions: { gap: gridSize() },
}))
