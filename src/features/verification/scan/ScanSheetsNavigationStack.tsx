import type { StackProps } from '@/core/screens/AppStack'
import { FORM_SHEET_SCREEN_OPTIONS } from '@/core/screens/sheetOptions'
import type { AllowedDocumentsParams } from './AllowedDocuments'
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

/** These leave the camera behind them as bright as it is; its screen shades it. */
const overCamera = { sheetLargestUndimmedDetentIndex: 'last' } as const

/** The sheets of the document scanner. */
export function ScanSheetsNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group screenOptions={{ ...FORM_SHEET_SCREEN_OPTIONS, orientation: 'portrait' }}>
      <Stack.Screen
        name="MicroblinkHelpFormSheet"
        getComponent={() => require('./MicroblinkHelpFormSheet').MicroblinkHelpFormSheet}
        options={overCamera}
      />
      <Stack.Screen
        name="MicroblinkVerifyingFormSheet"
        getComponent={() => require('./MicroblinkVerifyingFormSheet').MicroblinkVerifyingFormSheet}
        options={overCamera}
      />
      <Stack.Screen
        name="MicroblinkPhaseFormSheet"
        getComponent={() => require('./MicroblinkPhaseFormSheet').MicroblinkPhaseFormSheet}
      />
      <Stack.Screen
        name="MicroblinkDisallowedClassFormSheet"
        getComponent={() => require('./MicroblinkDisallowedClassFormSheet').MicroblinkDisallowedClassFormSheet}
        options={overCamera}
      />
      <Stack.Screen
        name="MicroblinkDocumentSelectorFormSheet"
        getComponent={() => require('./MicroblinkDocumentSelectorFormSheet').MicroblinkDocumentSelectorFormSheet}
      />
    </Stack.Group>
  )
}
