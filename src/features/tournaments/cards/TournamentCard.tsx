import { memo } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { uncapitalize } from '@/base/format/uncapitalize'
import { PromotionCardImage } from '@/common/promotions/cards/PromotionCardImage'
import { Typography } from '@/design-system/atoms/Typography'
import { Card } from '@/design-system/components/Card'
import { useTranslation } from '@/i18n/useTranslation'
import { TournamentButtons } from '../entry/TournamentButtons'
import { getTournamentType, type Tournament } from '../tournamentKind'
import { useTournamentDetails } from '../useTournamentDetails'
import { TournamentPlayerCountStamp } from './TournamentPlayerCountStamp'
import { TournamentStakeRow } from './TournamentStakeRow'
import { TournamentStatus } from './TournamentStatus'

type TournamentCardProps = {
  tournament: Tournament
  width: number
  hideEndParticipationButton?: boolean
  style?: StyleProp<ViewStyle>
}

/** A tournament in a row of others. */
export const TournamentCard = memo(function TournamentCard({
  tournament,
  width,
  hideEndParticipationButton,
  style,
}: TournamentCardProps) {
  const { t } = useTranslation()
  const { name, openDetails } = useTournamentDetails(tournament)
  const { imageSourcePath, thumbHash } = tournament.images?.imageItems?.[0] ?? {}

  return (
    // Screen readers find the picture, as they would take the card and its buttons for one.
    <Card
      enableGutters
      accessible={false}
      role={undefined}
      onPress={openDetails}
      style={[{ width }, style]}
      contentContainerStyle={styles.content}
    >
      <View style={styles.texts}>
        <PromotionCardImage
          hideFrozenOverlay
          image={imageSourcePath}
          thumbHash={thumbHash}
          accessibilityLabel={name}
          onPress={openDetails}
          containerStyle={styles.picture}
        >
          <TournamentPlayerCountStamp tournament={tournament} style={styles.players} />
        </PromotionCardImage>
        <Typography.Display6 numberOfLines={1} style={styles.name}>
          {name ?? ''}
        </Typography.Display6>
        <Typography.Subtitle1 type="secondary" numberOfLines={1}>
          {t(`promo.tournaments.tournamentType.${uncapitalize(getTournamentType(tournament))}`)}
        </Typography.Subtitle1>
        <TournamentStakeRow tournament={tournament} />
      </View>
      <View style={styles.actions}>
        {/* Lists use a card again for another tournament; an action under way stays with its own. */}
        <TournamentButtons
          key={tournament.id}
          tournament={tournament}
          hideEndParticipationButton={hideEndParticipationButton}
        />
        <TournamentStatus tournament={tournament} showEndedNote={false} />
      </View>
    </Card>
  )
})

const styles = StyleSheet.create(({ radius, spacing: { gridSize } }) => ({
  content: { justifyContent: 'space-between', gap: gridSize(2) },
  texts: { gap: gridSize(0.5) },
  picture: { marginBottom: gridSize(0.5), borderRadius: radius.sm },
  players: { position: 'absolute', right: gridSize(), bottom: gridSize() },
  name: { fontWeight: 'bold' },
  actions: { gap: gridSize() },
}))
