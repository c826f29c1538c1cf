import { StackActions, useNavigation, useRoute } from '@react-navigation/native'
import { useEffect, useRef } from 'react'
import { canScanAgain } from './phaseConfig'
import type { ScanStep } from './scanPhases'
import { useLeaveScanner } from './useLeaveScanner'

type PhaseOptions = Extract<ScanStep, { type: 'show' }> & {
  /** Whether the scan is still in this phase. If not, another sheet has replaced this one, which then does nothing. */
  isCurrent: () => boolean
  startSession: () => void
}

/** Opens what a phase shows. If the player has gone on to another screen, it opens when the player comes back. */
export function useMicroblinkPhaseNavigation() {
  const navigation = useNavigation()
  const { key } = useRoute()
  const leave = useLeaveScanner()
  const postponed = useRef<() => void>(undefined)

  useEffect(
    () =>
      navigation.addListener('focus', () => {
        postponed.current?.()
        postponed.current = undefined
      }),
    [navigation],
  )

  function findRoutesAbove() {
    const routes = navigation.getState()?.routes ?? []
    const index = routes.findIndex(route => route.key === key)
    return index < 0 ? undefined : routes.slice(index + 1)
  }

  function move({ phase, errorMessages, isCurrent, startSession }: PhaseOptions) {
    if (phase === 'verifying') return navigation.navigate('MicroblinkVerifyingFormSheet')
    if (phase === 'accepted' || phase === 'lost') return leave()
    const ifCurrent = (step: () => void) => () => {
      if (findRoutesAbove() && isCurrent()) step()
    }
    navigation.dispatch(StackActions.popTo('MicroblinkVerification'))
    navigation.navigate('MicroblinkPhaseFormSheet', {
      phase,
      errorMessages,
      onScanAgain: canScanAgain(phase) ? ifCurrent(startSession) : undefined,
      onDismiss: ifCurrent(leave),
    })
  }

  return function showPhase(options: PhaseOptions) {
    const isInFront = findRoutesAbove()?.every(({ name }) => name.startsWith('Microblink'))
    if (isInFront) move(options)
    else postponed.current = () => move(options)
  }
}
