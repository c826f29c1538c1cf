import { closeFormSheets } from '@/core/links/closeFormSheets'
import { navigationRef } from '@/core/links/navigationRef'
import { openReplacement } from '@/core/links/openPlace'
import type { PlayGameParams } from '@/features/play/WebViewsNavigationStack'

/** Opens the game's screen in place of all sheets; a game that runs beneath them makes way. */
export function openGame(game: PlayGameParams) {
  openReplacement(() => {
    closeFormSheets()
    navigationRef.navigate('PlayGame', game, { pop: true })
  })
}
