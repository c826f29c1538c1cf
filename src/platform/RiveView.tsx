import {
  Fit,
  RiveErrorType,
  type RiveFile,
  type RiveViewRef,
  RiveView as NativeRiveView,
  useRiveFile,
} from '@rive-app/react-native'
import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { RiveHandle, RiveViewProps } from './RiveView.types'

const fits = { contain: Fit.Contain, cover: Fit.Cover, fill: Fit.Fill, layout: Fit.Layout }
/** The others concern single inputs or values; the animation still shows. */
const fatalErrors = [
  RiveErrorType.FileNotFound,
  RiveErrorType.MalformedFile,
  RiveErrorType.IncorrectArtboardName,
  RiveErrorType.IncorrectStateMachineName,
]

/** Shows nothing until its file has loaded, nor when that fails. */
export function RiveView({
  source,
  artboard,
  stateMachine,
  fit = 'contain',
  autoPlay = true,
  onChange,
  onError,
  style,
}: RiveViewProps) {
  const { riveFile, error } = useRiveFile({ uri: source })
  const [view, setView] = useState<RiveViewRef>()
  const tell = useEffectEvent((handle?: RiveHandle) => onChange?.(handle))
  const tellFailure = useEffectEvent(() => onError?.())

  useEffect(() => {
    if (error) tellFailure()
  }, [error])

  useEffect(() => {
    if (!view || !riveFile) return
    let isShown = true
    view.awaitViewReady().then(
      isReady => isReady && isShown && tell(toHandle(view, riveFile)),
      () => isShown && tellFailure(),
    )
    return () => {
      isShown = false
      tell()
    }
  }, [view, riveFile])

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
          onError={({ type }) => fatalErrors.includes(type) && onError?.()}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  )
}

async function createInstance(file: RiveFile, name: string) {
  const viewModel = await file.viewModelByNameAsync(name)
  const instance = await viewModel?.createDefaultInstanceAsync()
  viewModel?.dispose()
  if (!instance) throw new Error(`The animation has no view model ${name}`)
  return instance
}

const toHandle = (view: RiveViewRef, file: RiveFile): RiveHandle => ({
  instance: view.getViewModelInstance(),
  createInstance: viewModel => createInstance(file, viewModel),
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
