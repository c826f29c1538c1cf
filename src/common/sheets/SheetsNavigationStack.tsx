import type { PickedFile } from '@/common/files/PickedFile'
import type { StackProps } from '@/core/screens/AppStack'
import { FORM_SHEET_SCREEN_OPTIONS } from '@/core/screens/sheetOptions'
import type { IconSource } from '@/design-system/icons'

type Answer = () => unknown

export type AlertParams = {
  title: string
  description?: string
  confirmButtonText?: string
  cancelButtonText?: string
  onPressConfirm?: Answer
  onPressCancel?: Answer
}

export type PickerOption<Value = string> = { label: string; value: Value; icon?: IconSource; emoji?: string }

export type SheetRoutes = {
  AlertFormSheet: AlertParams
  PickerFormSheet: {
    /** Nothing while they are being read. */
    options?: PickerOption[]
    selectedValue?: string | null
    onValueChange?: (value: string, index: number) => unknown
    searchPlaceholder?: string
  }
  FilePickerFormSheet: { onPickedFile: (file: PickedFile) => unknown }
  PromotionInfoFormSheet: { title: string; description: string; onPressMoreInfo?: () => unknown }
}

/** The sheets that any screen may open. */
export function SheetsNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group screenOptions={FORM_SHEET_SCREEN_OPTIONS}>
      <Stack.Screen name="AlertFormSheet" getComponent={() => require('./AlertFormSheet').AlertFormSheet} />
      <Stack.Screen
        name="PickerFormSheet"
        options={{ sheetAllowedDetents: [0.4, 0.95] }}
        getComponent={() => require('./PickerFormSheet').PickerFormSheet}
      />
      <Stack.Screen
        name="FilePickerFormSheet"
        getComponent={() => require('../files/FilePickerFormSheet').FilePickerFormSheet}
      />
      <Stack.Screen
        name="PromotionInfoFormSheet"
        getComponent={() => require('../promotions/PromotionInfoFormSheet').PromotionInfoFormSheet}
      />
    </Stack.Group>
  )
}
