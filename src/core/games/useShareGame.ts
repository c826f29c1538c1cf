import { useState } from 'react'
import { useToasts } from '@/design-system/toasts/useToasts'
import { translate } from '@/i18n/useTranslation'
import { config } from '@/platform/config'
import { share } from '@/platform/share'

const PAUSE = 2000

type GameNames = { studioUrlName: string; gameUrlName: string }

export const getGameLink = ({ studioUrlName, gameUrlName }: GameNames) =>
  `https://${config.HOSTNAME}/game/${encodeURIComponent(studioUrlName)}/${encodeURIComponent(gameUrlName)}/play`

/** Sends a link to a game to friends, one at a time. */
export function useShareGame() {
  const [isSharing, setIsSharing] = useState(false)
  const show = useToasts(state => state.show)

  async function shareGame(game: GameNames) {
    if (isSharing) return
    setIsSharing(true)
    const url = getGameLink(game)
    const sharing = share({ title: translate('common.shareTitle', { gameTitle: game.gameUrlName }), url })
    const { isCopied } = await sharing.finally(() => setTimeout(() => setIsSharing(false), PAUSE))
    if (!isCopied) return
    const description = translate('profile.deposit.spainStaticBankTransfer.copySuccess', { text: url })
    show({ description }, { type: 'success', id: 'GameLinkCopied' })
  }
  return { shareGame, isSharing }
}
