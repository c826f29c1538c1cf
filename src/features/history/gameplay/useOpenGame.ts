import { useNavigation } from '@react-navigation/native'
import { useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { useAttempts } from '@/base/useAttempts'
import { useToasts } from '@/design-system/toasts/useToasts'
import { useTranslation } from '@/i18n/useTranslation'
import { getGetGameV2QueryKey, useGetGameV2Hook } from '@/store/api/games'
import type { GameplayActivityItem } from '@/store/operations/transactions'

/** Opens the sheet of an activity's game, which has to be read first. The last press counts. */
export function useOpenGame() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const client = useQueryClient()
  const show = useToasts(state => state.show)
  const getGame = useGetGameV2Hook()
  const begin = useAttempts()
  const [opening, setOpening] = useState<GameplayActivityItem>()

  const fail = (description: string) => show({ description }, { type: 'error', id: 'PlayGameErrorToast' })

  async function open(activity: GameplayActivityItem) {
    const isCurrent = begin()
    const { internalGameId } = activity
    if (!internalGameId) return fail(t('profile.history.gameNotFoundErrorMessage'))
    setOpening(activity)
    const game = await client
      .ensureQueryData({
        queryKey: getGetGameV2QueryKey(internalGameId),
        queryFn: ({ signal }) => getGame(internalGameId, { signal }),
        networkMode: 'always',
      })
      .catch(() => undefined)
    if (!isCurrent()) return
    setOpening(undefined)
    if (!game) fail(t('profile.history.playGameErrorMessage'))
    else if (navigation.isFocused()) navigation.navigate('GameInfoFormSheet', { game })
  }
  return { opening, open }
}
