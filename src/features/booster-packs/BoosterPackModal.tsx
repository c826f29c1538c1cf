import type { ComponentProps, ReactNode } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import { ModalFrame } from '@/common/sheets/ModalFrame'
import { FormSheetToastHost } from '@/design-system/toasts/FormSheetToastHost'
import type { BoosterPackEntry } from '@/store/booster-pack-client/operations'
import { BoosterPackAnimation } from './BoosterPackAnimation'

type BoosterPackModalProps = {
  /** The pack; without it the frame is empty. */
  riveProps?: Omit<ComponentProps<typeof BoosterPackAnimation>, 'renderMode'>
  renderMode?: BoosterPackEntry['renderMode']
  dismiss: () => void
  /** Above the animation. */
  children?: ReactNode
}

/** A booster pack on the whole screen. */
export function BoosterPackModal({ riveProps, renderMode, dismiss, children }: BoosterPackModalProps) {
  return (
    <ModalFrame dismiss={dismiss} style={styles.screen}>
      {riveProps && (
        <BoosterPackAnimation
          key={riveProps.boosterPackId}
          {...riveProps}
          renderMode={renderMode}
          autoPlay
          errorTextStyle={styles.errorText}
        />
      )}
      {children}
      <FormSheetToastHost />
    </ModalFrame>
  )
}

const styles = StyleSheet.create(({ color }) => ({
  screen: { backgroundColor: color.surface['white-constant'] },
  errorText: { color: color.surface['dark-constant'] },
}))
