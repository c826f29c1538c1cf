import { StackActions } from '@react-navigation/native'
import { FORM_SHEETS_ANIMATION_TIMEOUT } from '@/base/constants'
import { navigationRef } from '@/core/links/navigationRef'
import { useOpenLink } from '@/core/links/useOpenLink'

const SHEETS = ['TournamentDetailsFormSheet', 'TournamentGameRulesFormSheet']

/** Closes the sheets of the tournament, and nothing that lies below them. */
function closeTournamentSheets() {
  const { key, routes } = navigationRef.getRootState()!
  const below = routes.findLastIndex(({ name }) => !SHEETS.includes(name))
  navigationRef.dispatch({ ...StackActions.pop(routes.length - 1 - below), target: key })
}

/** Opens the terms of a tournament in place of its sheets. */
export function useOpenTerms(link: string) {
  const openLink = useOpenLink()
  return () => {
    closeTournamentSheets()
    setTimeout(() => void openLink(link), FORM_SHEETS_ANIMATION_TIMEOUT)
  }
}
