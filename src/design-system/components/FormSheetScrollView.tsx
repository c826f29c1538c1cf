import type { ReactElement, ReactNode, Ref } from 'react'
import { type ScrollView, type ScrollViewProps, useWindowDimensions } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { FormSheetSafeAreaView } from '@/design-system/atoms/FormSheetSafeAreaView'
import { FormSheetToastHost } from '@/design-system/toasts/FormSheetToastHost'
import { SheetScrollView, useIsKeyboardOpen } from '@/platform/KeyboardAwareScrollView'
import { SheetFooterPlace, useSheetFooter } from './SheetFooter'

type FormSheetScrollViewProps = ScrollViewProps & {
  ref?: Ref<ScrollView>
  background?: 'root' | 'main-primary'
  /** "none" where the sheet is as high as its content. */
  androidMinHeight?: 'screen' | 'none'
  disableGutters?: boolean
  /** Stays at the top while the content scrolls. */
  stickyHeader?: ReactElement
  children?: ReactNode
}

/**
 * The scrolling content of a form sheet, with its `SheetFooter` below; it shows toasts inside the sheet.
 * `contentContainerStyle` is for the inner wrapper.
 */
export function FormSheetScrollView({
  background = 'root',
  androidMinHeight = 'screen',
  disableGutters = false,
  stickyHeader,
  style,
  contentContainerStyle,
  children,
  ...rest
}: FormSheetScrollViewProps) {
  const { appearance } = useUnistyles().theme
  const { bottom } = useSafeAreaInsets()
  const { height } = useWindowDimensions()
  const isKeyboardOpen = useIsKeyboardOpen()
  const { footer, hasButtons, place } = useSheetFooter(background)

  return (
    <SheetFooterPlace value={place}>
      <SheetScrollView
        nestedScrollEnabled
        keyboardShouldPersistTaps="handled"
        indicatorStyle={appearance === 'dark' ? 'white' : 'black'}
        {...rest}
        stickyHeaderIndices={stickyHeader ? [0] : undefined}
        style={[styles[background], style]}
        contentContainerStyle={{
          // One point more than the screen: the content always scrolls, so that the sheet follows the finger.
          minHeight: androidMinHeight === 'screen' ? height + 1 : undefined,
          paddingBottom: hasButtons ? 0 : bottom,
        }}
      >
        {stickyHeader && <FormSheetSafeAreaView>{stickyHeader}</FormSheetSafeAreaView>}
        <FormSheetSafeAreaView style={[!disableGutters && styles.gutters, contentContainerStyle]}>
          {children}
        </FormSheetSafeAreaView>
        {/* The keyboard lies over the lower part of a sheet, so the buttons must scroll up from below it. */}
        {isKeyboardOpen && footer}
      </SheetScrollView>
      {!isKeyboardOpen && footer}
      <FormSheetToastHost />
    </SheetFooterPlace>
  )
}

const styles = StyleSheet.create(({ color: { surface }, spacing: { gridSize } }) => ({
  root: { backgroundColor: surface.root },
  'main-primary': { backgroundColor: surface['main-primary'] },
  gutters: { paddingTop: gridSize(4), paddingHorizontal: gridSize(2), paddingBottom: gridSize(2) },
}))
