import { ComingScreen } from '@/common/ComingScreen'
import type { ComingParams, StackProps } from '@/core/screens/AppStack'
import { FORM_SHEET_SCREEN_OPTIONS } from '@/core/screens/sheetOptions'

export type ScanSheetsRoutes = {
  MicroblinkHelpFormSheet: ComingParams
  MicroblinkVerifyingFormSheet: ComingParams
  MicroblinkPhaseFormSheet: ComingParams
  MicroblinkDisallowedClassFormSheet: ComingParams
  MicroblinkDocumentSelectorFormSheet: ComingParams
}

/** The sheets of the document scanner. */
export function ScanSheetsNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group screenOptions={FORM_SHEET_SCREEN_OPTIONS}>
      <Stack.Screen
        name="MicroblinkHelpFormSheet"
        component={ComingScreen}
        options={{ orientation: 'portrait', sheetLargestUndimmedDetentIndex: 'last' }}
      />
      <Stack.Screen
        name="MicroblinkVerifyingFormSheet"
        component={ComingScreen}
        options={{ orientation: 'portrait', sheetLargestUndimmedDetentIndex: 'last' }}
      />
      <Stack.Screen name="MicroblinkPhaseFormSheet" component={ComingScreen} options={{ orientation: 'portrait' }} />
      <Stack.Screen
        name="MicroblinkDisallowedClassFormSheet"
        component={ComingScreen}
        options={{ orientation: 'portrait', sheetLargestUndimmedDetentIndex: 'last' }}
      />
      <Stack.Screen
        name="MicroblinkDocumentSelectorFormSheet"
        component={ComingScreen}
        options={{ orientation: 'portrait' }}
      />
    </Stack.Group>
  )
}
