import { useState } from 'react'
import { config } from '@/brands/config'
import { useToasts } from '@/design-system/toasts/useToasts'
import { getRefusalText } from '@/i18n/getRefusalText'
import { translate } from '@/i18n/useTranslation'
import { share } from '@/platform/share'

const PAUSE = 2000
const TOAST_ID = 'GameLinkCopied'

type GameNames = { studioUrlName: string; gameUrlName: string }

const getGameLink = ({ studioUrlName, gameUrlName }: GameNames) =>
  `https://${config.HOSTNAME}/game/${encodeURIComponent(studioUrlName)}/${encodeURIComponent(gameUrlName)}/play`

/** Sends a link to a game to friends, one at a time. */
export function useShareGame() {
  const [isSharing, setIsSharing] = useState(false)
  const show = useToasts(state => state.show)

  async function shareGame(game: GameNames) {
    if (isSharing) return
    setIsSharing(true)
    const url = getGameLink(game)
    try {
      const title = translate('common.shareTitle', { gameTitle: game.gameUrlName })
      const { isCopied } = await share({ title, url })
      const description = translate('profile.deposit.spainStaticBankTransfer.copySuccess', { text: url })
      if (isCopied) show({ description }, { type: 'success', id: TOAST_ID })
    } catch {
      // A browser may refuse the clipboard.
      show({ description: getRefusalText(undefined) }, { type: 'error', id: TOAST_ID })
    }
    setTimeout(() => setIsSharing(false), PAUSE)
  }
  return { shareGame, isSharing }
}
