import { useIsFocused, useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useAttempts } from '@/core/base/useAttempts'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useLicence } from '@/core/settings/useLicence'
import { useToasts } from '@/design-system/toasts/useToasts'
import { useTranslation } from '@/i18n/useTranslation'
import { device } from '@/platform/device'
import { useGetActiveGamingSession } from '@/store/api/gaming-sessions'
import { emptyMemory, getSessionPlace, passGate } from './gamingSessionGate'

/** Holds a game back until the player has a gaming session, where the licence demands one. */
export function useGamingSessionGate() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const screen = useOwnScreen()
  const isFocused = useIsFocused()
  const show = useToasts(state => state.show)
  const isNeeded = useLicence().needsGamingSession
  const { data, isError, refetch } = useGetActiveGamingSession({
    query: { enabled: isNeeded, networkMode: 'always' },
  })
  const [isOpen, setIsOpen] = useState(false)
  const memory = useRef(emptyMemory)
  const begin = useAttempts()
  const isSessionOver = isOpen && !!data && getSessionPlace({ data, isError }, device.id) !== 'here'

  const check = useEffectEvent(async () => {
    const isCurrent = begin()
    const answer = await refetch({ cancelRefetch: false })
    if (!isCurrent() || !navigation.isFocused()) return
    const [step, next] = passGate(getSessionPlace(answer, device.id), memory.current)
    memory.current = next

    if (step === 'play') setIsOpen(true)
    if (step === 'showOtherDevice')
      navigation.navigate('GamingSessionOverviewFormSheet', { activeGamingSessionExistsOnDifferentDevice: true })
    if (step === 'showForm') navigation.navigate('GamingSessionFormSheet')
    if (step === 'showSummary') {
      setIsOpen(false)
      navigation.navigate('GamingSessionSummaryFormSheet')
    }
    if (step === 'fail')
      show(
        { description: t('games.playGame.gamingSession.loadingErrorText') },
        { type: 'error', id: 'GamingSessionToast' },
      )
    if (step === 'fail' || step === 'close') screen.close()
  })

  useEffect(() => {
    if (isNeeded && isFocused) void check()
  }, [isNeeded, isFocused])
  useEffect(() => {
    if (isSessionOver) void check()
  }, [isSessionOver])

  return {
    isOpen: isOpen || !isNeeded,
    /** For what lets the player end the session during play: a new one is then asked for, without a summary. */
    handleGamingSessionTerminationByUser: () => {
      memory.current = { ...memory.current, isEndedByPlayer: true }
    },
  }
}
