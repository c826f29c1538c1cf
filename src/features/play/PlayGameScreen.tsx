import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useParams } from '@/core/screens/useParams'
import { useConfigurationSettings } from '@/core/settings/useConfigurationSettings'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { useSystemBarsStyle } from '@/design-system/hooks/useSystemBarsStyle'
import { ERegulator } from '@/store/enums'
import { FullScreen } from './FullScreen'
import { Game } from './Game'
import { useBalanceLimitExceededPrompt } from './useBalanceLimitExceededPrompt'
import { useGamingSessionGate } from './useGamingSessionGate'
import { readsChangedByGames, useRefreshAfterPlay } from './useRefreshAfterPlay'

/** Plays one game, within the rules of the licence. */
export function PlayGameScreen() {
  const params = useParams('PlayGame')
  const { close } = useOwnScreen()
  const { isOpen } = useGamingSessionGate()
  useLimitOverviewBeforePlay()
  useBalanceLimitExceededPrompt()
  useRefreshAfterPlay(readsChangedByGames)
  useSystemBarsStyle({ hidden: true })

  if (!isOpen) {
    return (
      <FullScreen>
        <ActivityIndicator />
      </FullScreen>
    )
  }
  // The menu of a running game may send this screen another one, or the same for real money: each starts afresh.
  const { studioUrlName, gameUrlName, mode } = params
  return <Game key={`${studioUrlName}/${gameUrlName}/${mode === 'demo'}`} {...params} goBack={close} />
}

/** Dutch players see their limits each time they start to play; the game loads meanwhile. */
function useLimitOverviewBeforePlay() {
  const navigation = useNavigation()
  const isNeeded = useConfigurationSettings()?.regulatorSettings.regulator === ERegulator.KSA
  const open = useEffectEvent(() => navigation.navigate('LimitOverviewFormSheet', { source: 'playGame' }))
  useEffect(() => {
    if (!isNeeded) return undefined
    // A link can start the app with this screen: the navigator then listens only after the first effects.
    const timer = setTimeout(() => open())
    return () => clearTimeout(timer)
  }, [isNeeded])
}
