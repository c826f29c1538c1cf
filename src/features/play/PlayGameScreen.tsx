import { useIsFocused, useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef } from 'react'
import { FORM_SHEETS_ANIMATION_TIMEOUT } from '@/base/constants'
import { UserAuthenticationWrapper } from '@/common/account/UserAuthenticationWrapper'
import { ErrorStateActions } from '@/common/reads/ErrorStateActions'
import { askForTurn } from '@/core/prompts/usePrompt'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useParams } from '@/core/screens/useParams'
import { useConfigurationSettingsRead } from '@/core/settings/useConfigurationSettings'
import { useLicence } from '@/core/settings/useLicence'
import { useSystemBarsStyle } from '@/design-system/hooks/useSystemBarsStyle'
import { useTranslation } from '@/i18n/useTranslation'
import { useAuthStore } from '@/login/useAuthStore'
import { FullScreen } from './FullScreen'
import { Game } from './Game'
import { LaunchWait } from './LaunchWait'
import { NotAllowedToPlayState } from './NotAllowedToPlayState'
import { PlayedAlone } from './PlayedAlone'
import { PlayedWhileAllowed } from './PlayedWhileAllowed'
import { GamingSessionOverlayDGOJ } from './session/GamingSessionOverlayDGOJ'
import { GamingSessionOverlayNL } from './session/GamingSessionOverlayNL'
import { useGamingSessionGate } from './session/useGamingSessionGate'
import { useBalanceLimitExceededPrompt } from './useBalanceLimitExceededPrompt'
import { useRefreshAfterPlay } from './useRefreshAfterPlay'
import type { PlayGameParams } from './WebViewsNavigationStack'

/** Plays one game. No game starts before it is known under which licence. */
export function PlayGameScreen() {
  const { close } = useOwnScreen()
  const { data: settings, isError, refetch } = useConfigurationSettingsRead()
  const { needsGamingSession } = useLicence()
  // Demos are the player's own matter too where they run within a gaming session.
  const isFree = useParams('PlayGame').mode === 'demo' && !needsGamingSession
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  useBalanceLimitExceededPrompt()
  useSystemBarsStyle({ hidden: true })

  // A login may end in the middle of a game.
  if (!isFree && !isLoggedIn) return <UserAuthenticationWrapper />
  if (settings)
    return (
      <PlayedWhileAllowed isFree={isFree}>
        <LicensedGame />
      </PlayedWhileAllowed>
    )
  if (!isError) return <LaunchWait goBack={close} />
  return (
    <FullScreen>
      <ErrorStateActions reload={refetch} goBack={close} />
    </FullScreen>
  )
}

/** A game within the rules of the licence. */
function LicensedGame() {
  const { t } = useTranslation()
  const params = useParams('PlayGame')
  const { close } = useOwnScreen()
  const { barAboveGame } = useLicence()
  const { isOpen, isOver, refusal, askAgain, handleGamingSessionTerminationByUser } = useGamingSessionGate()
  useLimitOverviewBeforePlay(params)
  useRefreshAfterPlay()

  if (!isOpen && refusal) return <NotAllowedToPlayState reasons={refusal} refetch={askAgain} goBack={close} />
  if (!isOpen)
    return (
      <LaunchWait title={isOver ? t('actionSheets.gamingSessionSummary.summaryTitle') : undefined} goBack={close} />
    )
  return (
    <PlayedAlone>
      <Game {...params} goBack={close}>
        {barAboveGame === 'login' && <GamingSessionOverlayNL />}
        {barAboveGame === 'gamingSession' && (
          <GamingSessionOverlayDGOJ handleGamingSessionTerminationByUser={handleGamingSessionTerminationByUser} />
        )}
      </Game>
    </PlayedAlone>
  )
}

/**
 * If the licence demands it, players see their limits each time they start to play, while the game loads. A player who
 * closes the sheet before the limits have been read leaves the game too.
 */
function useLimitOverviewBeforePlay(game: PlayGameParams) {
  const navigation = useNavigation()
  const { close } = useOwnScreen()
  const isFocused = useIsFocused()
  const { showsLimitsBeforePlay } = useLicence()
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const isForMoney = isLoggedIn && game.mode !== 'demo'
  const isSeen = useRef(false)
  /** The game for which the sheet opened last. A link pressed above it closes the sheet and brings another. */
  const openedFor = useRef<PlayGameParams>(undefined)

  const open = useEffectEvent(() => {
    // A visitor has no limits to show. After a login to play for real money, the limits are shown.
    if (isSeen.current || openedFor.current === game || !isLoggedIn) return
    openedFor.current = game
    const onSeen = () => void (isSeen.current = true)
    navigation.navigate('LimitOverviewFormSheet', { source: 'playGame', onSeen })
  })
  useEffect(() => {
    if (!showsLimitsBeforePlay) return undefined
    return askForTurn('limitOverview', () => open(), openedFor.current ? FORM_SHEETS_ANIMATION_TIMEOUT : 0)
  }, [showsLimitsBeforePlay, isForMoney, game])

  const returnToGame = useEffectEvent(() => {
    if (openedFor.current === game && !isSeen.current && isLoggedIn) close()
  })
  useEffect(() => {
    if (isFocused) returnToGame()
  }, [isFocused])
}
