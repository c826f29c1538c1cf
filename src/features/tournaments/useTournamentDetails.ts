import { useNavigation } from '@react-navigation/native'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { getTranslation } from '@/store/helpers/getTranslation'
import { getTournamentType, type Tournament } from './tournamentKind'

/** A tournament's name in the app language, and what opens its details. */
export function useTournamentDetails(tournament: Tournament) {
  const navigation = useNavigation()
  const { appLanguage } = useAppLanguage()
  const { id } = tournament
  const name = getTranslation(tournament.nameTranslations, appLanguage) || tournament.name || undefined
  const type = getTournamentType(tournament)
  return { name, openDetails: () => navigation.navigate('TournamentDetailsFormSheet', { id, name, type }) }
}
