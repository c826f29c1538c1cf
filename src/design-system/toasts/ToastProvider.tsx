import { useEffect, useId } from 'react'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useUnistyles } from 'react-native-unistyles'
import { useIsScreenReaderOn } from '@/design-system/hooks/useIsScreenReaderOn'
import { shieldPresses } from '@/design-system/PressShield'
import { ImageToast } from './ImageToast'
import { Toast } from './Toast'
import { type ToastItem, useToasts } from './useToasts'
import { useToastStage } from './useToastStage'

const DEFAULT_DURATION = 5000
/** For who has to hear a toast out before looking for its button. */
const DURATION_WITH_SCREEN_READER = 30_000
const BELOW_HEADER_GRIDSIZE = 13

/** A place where toasts come up: one above all screens, one in every sheet. The one mounted last shows them. */
export function ToastProvider({ marginTop }: { marginTop?: number }) {
  const { gridSize } = useUnistyles().theme.spacing
  const { top } = useSafeAreaInsets()
  const id = useId()
  const toast = useToastStage(stage => (stage.host === id ? stage.toast : undefined))
  const showing = useToastStage(stage => stage.showing)
  const mount = useToastStage(stage => stage.mount)
  const unmount = useToastStage(stage => stage.unmount)

  // One that stays until it is closed must not cover the balance, the menu or the way out of a full screen.
  const place = toast?.duration === 0 ? BELOW_HEADER_GRIDSIZE : 1

  useEffect(() => {
    mount(id)
    return () => unmount(id)
  }, [id, mount, unmount])

  return (
    <View pointerEvents="box-none">
      {toast && <ShownToast key={showing} toast={toast} marginTop={marginTop ?? gridSize(place) + top} />}
    </View>
  )
}

function ShownToast({ toast, marginTop }: { toast: ToastItem; marginTop: number }) {
  const { type = 'info', action, imageUrl } = toast
  const isHeard = useIsScreenReaderOn() && !!action
  const { duration = isHeard ? DURATION_WITH_SCREEN_READER : DEFAULT_DURATION } = toast
  const hideToast = useToasts(({ _hide }) => _hide)
  const giveWay = useToasts(({ _giveWay }) => _giveWay)
  const hide = () => {
    shieldPresses()
    hideToast(toast)
  }

  useEffect(() => {
    toast.onShow?.()
  }, [toast])
  useEffect(() => {
    if (!duration || duration === DURATION_WITH_SCREEN_READER) giveWay(toast)
  }, [toast, duration, giveWay])
  useEffect(() => {
    if (!duration) return
    const timer = setTimeout(() => hideToast(toast), duration)
    return () => clearTimeout(timer)
  }, [toast, duration, hideToast])

  if (type !== 'image') return <Toast {...toast} type={type} duration={duration} marginTop={marginTop} hide={hide} />
  return imageUrl && <ImageToast imageUrl={imageUrl} duration={duration} marginTop={marginTop} hide={hide} />
}
