import { Fit, type RiveViewRef, RiveView as NativeRiveView, useRiveFile } from '@rive-app/react-native'
import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { RiveHandle, RiveViewProps } from './RiveView.types'

const fits = { contain: Fit.Contain, cover: Fit.Cover, fill: Fit.Fill, layout: Fit.Layout }

/** Shows nothing until its file has loaded, nor when that fails. */
export function RiveView({
  source,
  artboard,
  stateMachine,
  fit = 'contain',
  autoPlay = true,
  onChange,
  style,
}: RiveViewProps) {
  const { riveFile } = useRiveFile({ uri: source })
  const [view, setView] = useState<RiveViewRef>()
  const tell = useEffectEvent((handle?: RiveHandle) => onChange?.(handle))

  useEffect(() => {
    if (!view) return
    let isShown = true
    view.awaitViewReady().then(
      isReady => isReady && isShown && tell(toHandle(view)),
      () => {},
    )
    return () => {
      isShown = false
      tell()
    }
  }, [view])

  return (
    <View style={style}>
      {riveFile && (
        <NativeRiveView
          file={riveFile}
          artboardName={artboard}
          stateMachineName={stateMachine}
          fit={fits[fit]}
          autoPlay={autoPlay}
          hybridRef={{ f: setView }}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  )
}

const toHandle = (view: RiveViewRef): RiveHandle => ({
  instance: view.getViewModelInstance(),
  play: () => view.play(),
  pause: () => view.pause(),
  reset: () => view.reset(),
  playIfNeeded: () => view.playIfNeeded(),
  onEventListener: listener => view.onEventListener(listener),
  removeEventListeners: () => view.removeEventListeners(),
  setNumberInputValue: (name, value, path) => view.setNumberInputValue(name, value, path),
  setBooleanInputValue: (name, value, path) => view.setBooleanInputValue(name, value, path),
  triggerInput: (name, path) => view.triggerInput(name, path),
  setTextRunValue: (name, text, path) => view.setTextRunValue(name, text, path),
})
