import { StyleSheet } from 'react-native-unistyles'
import { Typography } from '@/design-system/atoms/Typography'
import { useTranslation } from '@/i18n/useTranslation'
import { TournamentRankingLine } from './TournamentRankingLine'

export function TournamentRankingTableHeader({ hasGameColumn }: { hasGameColumn: boolean }) {
  const { t } = useTranslation()
  const getTitle = (title: string, isWide = false) => (
    <Typography.Subtitle2 type="secondary" numberOfLines={1} style={isWide && styles.wide}>
      {title}
    </Typography.Subtitle2>
  )
  return (
    <TournamentRankingLine
      game={hasGameColumn ? getTitle(t('promo.tournaments.details.leaderboardGameHeader'), true) : undefined}
      position={getTitle(t('promo.tournaments.details.amountTableHeader'))}
      participant={getTitle(t('promo.tournaments.details.leaderboardParticipantHeader'))}
      prize={getTitle(t('promo.tournaments.details.leaderboardPrizeScoreHeader'))}
    />
  )
}

// The word may be longer than the pictures below it are wide.
const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({ wide: { marginRight: -gridSize(2) } }))
