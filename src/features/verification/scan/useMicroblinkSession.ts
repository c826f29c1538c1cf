import { useEffect, useEffectEvent, useRef, useState } from 'react'
import {
  useCancelMicroblinkSessionHook,
  useCreateMicroblinkSessionHook,
  useGetMicroblinkSessionDetails,
  useInitialiseMicroblinkSessionHook,
  useLogMicroblinkSdkErrorHook,
} from '@/store/api/microblink'
import { getReason } from '@/store/helpers/getReason'
import { advanceScan, idleScan, type ScanEvent, type ScanStep } from './scanPhases'
import { useMicroblinkPhaseNavigation } from './useMicroblinkPhaseNavigation'
import { useSubmitScan } from './useSubmitScan'

const EXPIRY_CHECK_MS = 5000

/** For requests that only inform the back end. If they fail, the player need not know. */
const ignore = () => {}

/** Runs the scan of a document: tells it what happens, and does what follows from that. */
export function useMicroblinkSession({ countryCode }: { countryCode?: string }) {
  const latest = useRef(idleScan)
  const [scan, setScan] = useState(idleScan)
  const showPhase = useMicroblinkPhaseNavigation()
  const submitScan = useSubmitScan()
  const create = useCreateMicroblinkSessionHook()
  const initialise = useInitialiseMicroblinkSessionHook()
  const log = useLogMicroblinkSdkErrorHook()
  const cancel = useCancelMicroblinkSessionHook()

  function tell(event: ScanEvent) {
    const [next, steps] = advanceScan(latest.current, event)
    latest.current = next
    setScan(next)
    for (const step of steps) perform(step, next.attempt)
  }

  function perform(step: ScanStep, attempt: number) {
    switch (step.type) {
      case 'create':
        create({ email: null, source: 'Verification', countryCode: countryCode ?? '' }).then(
          ({ sessionId }) => tell({ type: 'created', attempt, sessionId }),
          error => tell({ type: 'createFailed', attempt, reason: getReason(error) }),
        )
        break
      case 'initialise':
        initialise(step.sessionId).catch(() => tell({ type: 'initialiseFailed', attempt }))
        break
      case 'log':
        log(step.sessionId, { error: step.error }).catch(ignore)
        break
      case 'cancel':
        cancel(step.sessionId).catch(ignore)
        break
      case 'submit':
        void submitScan({
          ...step,
          countryCode,
          onAnswer: answer => tell(answer ? { type: 'judged', attempt, answer } : { type: 'submitFailed', attempt }),
          onLost: () => tell({ type: 'submitLost', attempt }),
        })
        break
      case 'show':
        showPhase({
          ...step,
          isCurrent: () => latest.current.attempt === attempt && latest.current.phase === step.phase,
          startSession: () => tell({ type: 'started' }),
        })
    }
  }

  const { phase, sessionId, result } = scan
  const { data: details } = useGetMicroblinkSessionDetails(sessionId, {
    query: { enabled: !!sessionId && phase === 'scanning', refetchInterval: EXPIRY_CHECK_MS, gcTime: 0 },
  })
  const isExpired = details?.status === 'Expired'
  const expire = useEffectEvent(() => tell({ type: 'expired' }))
  useEffect(() => {
    if (isExpired) expire()
  }, [isExpired])

  useEffect(
    () => () => {
      latest.current = advanceScan(latest.current, { type: 'left' })[0]
    },
    [],
  )

  return {
    phase,
    /** While the document is on its way, or waits for the back end to open its session. */
    isBusy: phase === 'verifying' || !!result,
    tell,
    /** For steps that come later, such as those of a sheet. */
    isScanning: () => latest.current.phase === 'scanning',
  }
}
