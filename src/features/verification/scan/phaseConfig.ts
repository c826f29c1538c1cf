import { IconSource } from '@/design-system/icons'
import type { MicroblinkResultPhase } from './scanPhases'

export type MicroblinkPhaseAction = 'scanAgain' | 'continueManually' | 'goBack'

type PhaseConfig = {
  /** Begins the names of the phase's texts. */
  texts: 'retry' | 'rejected' | 'expired' | 'initError' | 'sessionError' | 'maxAttemptsReached' | 'failed'
  icon: IconSource
  severity: 'warning' | 'error'
  /** For players who may also send photos, and for the others. */
  actions: { withUpload: MicroblinkPhaseAction[]; withoutUpload: MicroblinkPhaseAction[] }
}

const always = (...actions: MicroblinkPhaseAction[]) => ({ withUpload: actions, withoutUpload: actions })

const scanOrUpload: PhaseConfig['actions'] = {
  withUpload: ['scanAgain', 'continueManually'],
  withoutUpload: ['scanAgain', 'goBack'],
}

/** What is shown when an attempt has ended. The last action has the less prominent button. */
export const phaseConfig: Record<MicroblinkResultPhase, PhaseConfig> = {
  retry: { texts: 'retry', icon: IconSource.WarningCircleFilled, severity: 'warning', actions: scanOrUpload },
  rejected: { texts: 'rejected', icon: IconSource.WarningFilled, severity: 'error', actions: always('goBack') },
  expired: {
    texts: 'expired',
    icon: IconSource.WarningCircleFilled,
    severity: 'warning',
    actions: always('scanAgain', 'goBack'),
  },
  'init-error': {
    texts: 'initError',
    icon: IconSource.ArrowClockwise,
    severity: 'warning',
    actions: { withUpload: ['continueManually', 'goBack'], withoutUpload: ['goBack'] },
  },
  'session-error': {
    texts: 'sessionError',
    icon: IconSource.ArrowClockwise,
    severity: 'warning',
    actions: always('scanAgain', 'goBack'),
  },
  'max-attempts': {
    texts: 'maxAttemptsReached',
    icon: IconSource.WarningCircleFilled,
    severity: 'warning',
    actions: { withUpload: ['continueManually'], withoutUpload: ['goBack'] },
  },
  failed: { texts: 'failed', icon: IconSource.WarningCircleFilled, severity: 'warning', actions: scanOrUpload },
}

export const canScanAgain = (phase: MicroblinkResultPhase) =>
  phaseConfig[phase].actions.withUpload.includes('scanAgain')
