import { StyleSheet } from 'react-native-unistyles'
import { Typography } from '@/design-system/atoms/Typography'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import type { Tournament } from '../tournamentKind'
import { useTournamentDetails } from '../useTournamentDetails'
import { getPrizeText } from './getPrizeText'

/** The name of a tournament and what can be won. */
export function TournamentInfoHeader({ tournament }: { tournament: Tournament }) {
  const { appLanguage } = useAppLanguage()
  const { name = '' } = useTournamentDetails(tournament)
  const prizes = getPrizeText(tournament, appLanguage)
  return (
    <Typography.Display6 role="heading" numberOfLines={2} style={styles.text}>
      {prizes ? `${name}: ${prizes}` : name}
    </Typography.Display6>
  )
}

const styles = StyleSheet.create({ text: { fontWeight: 'bold' } })
