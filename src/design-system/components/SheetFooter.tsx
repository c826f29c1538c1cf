import { createContext, type ReactNode, use, useLayoutEffect, useState } from 'react'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { StyleSheet } from 'react-native-unistyles'
import { FormSheetSafeAreaView } from '@/design-system/atoms/FormSheetSafeAreaView'

type Background = 'root' | 'main-primary'

/** Takes what a sheet keeps below its scrolling content. */
export const SheetFooterPlace = createContext<((buttons: ReactNode) => void) | undefined>(undefined)

/**
 * The main buttons of a sheet, one group in each. Wherever in its content they are written, they stay in sight below it.
 * On a screen they stand where they are written.
 */
export function SheetFooter({ children }: { children: ReactNode }) {
  const place = use(SheetFooterPlace)
  useLayoutEffect(() => place?.(children), [place, children])
  useLayoutEffect(() => () => place?.(undefined), [place])
  return place ? null : children
}

/**
 * The footer, once there is one, and what takes it. The content must come from the caller's parent: drawn anew with each
 * footer, it would bring another one without end.
 */
export function useSheetFooter(background: Background) {
  const { bottom } = useSafeAreaInsets()
  const [buttons, place] = useState<ReactNode>()
  // An element may draw nothing, which only its height tells.
  const [isBlank, setIsBlank] = useState(false)
  const footer = !!buttons && (
    <FormSheetSafeAreaView style={!isBlank && [styles.footer(bottom), styles[background]]}>
      <View onLayout={({ nativeEvent }) => setIsBlank(!nativeEvent.layout.height)} style={styles.buttons}>
        {buttons}
      </View>
    </FormSheetSafeAreaView>
  )
  return { footer, hasButtons: !!buttons && !isBlank, place }
}

/** Content that scrolls in its own way, and the `SheetFooter` below it. */
export function SheetFrame({ background, children }: { background: Background; children: ReactNode }) {
  const { footer, place } = useSheetFooter(background)
  return (
    <SheetFooterPlace value={place}>
      {children}
      {footer}
    </SheetFooterPlace>
  )
}

const styles = StyleSheet.create(({ color: { surface }, spacing: { gridSize } }) => ({
  footer: (bottom: number) => ({
    flexShrink: 0,
    paddingTop: gridSize(),
    paddingHorizontal: gridSize(2),
    paddingBottom: gridSize(2) + bottom,
  }),
  root: { backgroundColor: surface.root },
  'main-primary': { backgroundColor: surface['main-primary'] },
  // As wide as a phone, also on a tablet.
  buttons: { alignSelf: 'center', width: '100%', maxWidth: gridSize(50), gap: gridSize() },
}))
