import { StackActions, useNavigation, useRoute } from '@react-navigation/native'
import { useEffect, useRef } from 'react'
import { canScanAgain } from './phaseConfig'
import type { ScanStep } from './scanPhases'
import { useLeaveScanner } from './useLeaveScanner'

type PhaseOptions = Extract<ScanStep, { type: 'show' }> & {
  /** Whether the scan is still in this phase: a sheet that made room for another has nothing to say. */
  isCurrent: () => boolean
  startSession: () => void
}

/** Moves the player to what a phase shows. One who has gone on to another screen meanwhile is moved on the way back. */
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
