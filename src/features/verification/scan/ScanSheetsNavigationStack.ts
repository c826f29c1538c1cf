import { createScreens } from '@/core/screens/createScreens'
import type { AllowedDocumentsParams } from './AllowedDocuments'
import { MicroblinkDisallowedClassFormSheet } from './MicroblinkDisallowedClassFormSheet'
import { MicroblinkDocumentSelectorFormSheet } from './MicroblinkDocumentSelectorFormSheet'
import { MicroblinkHelpFormSheet } from './MicroblinkHelpFormSheet'
import { MicroblinkPhaseFormSheet } from './MicroblinkPhaseFormSheet'
import { MicroblinkVerifyingFormSheet } from './MicroblinkVerifyingFormSheet'
import type { MicroblinkResultPhase } from './scanPhases'

export type ScanSheetsRoutes = {
  MicroblinkHelpFormSheet: undefined | { onDismiss?: () => void }
  MicroblinkVerifyingFormSheet: undefined
  MicroblinkPhaseFormSheet: {
    phase: MicroblinkResultPhase
    onScanAgain?: () => void
    onDismiss: () => void
    errorMessages?: string[]
  }
  MicroblinkDisallowedClassFormSheet: AllowedDocumentsParams & { onTryAgain: () => void }
  MicroblinkDocumentSelectorFormSheet: AllowedDocumentsParams & { onStart: () => void }
}

/** These sheets don't dim the camera behind them, because the camera's own screen does that. */
const overCamera = { sheetLargestUndimmedDetentIndex: 'last' } as const

/** The sheets of the document scanner. */
export const ScanSheetsNavigationStack = createScreens<ScanSheetsRoutes>(
  {
    MicroblinkHelpFormSheet: { screen: () => MicroblinkHelpFormSheet, options: overCamera },
    MicroblinkVerifyingFormSheet: { screen: () => MicroblinkVerifyingFormSheet, options: overCamera },
    MicroblinkPhaseFormSheet: { screen: () => MicroblinkPhaseFormSheet },
    MicroblinkDisallowedClassFormSheet: { screen: () => MicroblinkDisallowedClassFormSheet, options: overCamera },
    MicroblinkDocumentSelectorFormSheet: { screen: () => MicroblinkDocumentSelectorFormSheet },
  },
  { orientation: 'portrait' },
)
