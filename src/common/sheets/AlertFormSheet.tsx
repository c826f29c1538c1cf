import { useAction } from '@/base/useAction'
import type { AlertParams } from '@/common/sheets/SheetsNavigationStack'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useParams } from '@/core/screens/useParams'
import { FormSheetScrollView } from '@/design-system/components/FormSheetScrollView'
import { Alert } from './Alert'

/** A message, or a question with its answers. It closes when the chosen answer has run, whatever came of it. */
export function AlertFormSheet() {
  const { onPressConfirm, onPressCancel, ...texts } = useParams('AlertFormSheet')
  const { close } = useOwnScreen()
  const { run, isRunning } = useAction<void, AlertParams['onPressConfirm']>({
    run: async answer => void (await answer?.()),
    // The screen that opened the alert reports what went wrong.
    onError: close,
    onSuccess: close,
  })

  return (
    <FormSheetScrollView background="main-primary" androidMinHeight="none">
      <Alert
        {...texts}
        isLoading={isRunning}
        onPressConfirm={() => run(onPressConfirm)}
        onPressCancel={() => run(onPressCancel)}
      />
    </FormSheetScrollView>
  )
}
