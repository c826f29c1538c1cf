import { useEffect, useId } from 'react'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useUnistyles } from 'react-native-unistyles'
import { shieldPresses } from '@/design-system/PressShield'
import { ImageToast } from './ImageToast'
import { Toast } from './Toast'
import { useTimeToAct } from './useTimeToAct'
import { type ToastItem, useToasts } from './useToasts'
import { useToastStage } from './useToastStage'

const DEFAULT_DURATION = 5000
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
  const { type = 'info', action, imageUrl, duration: ownDuration = DEFAULT_DURATION } = toast
  const timeToAct = useTimeToAct(ownDuration)
  const duration = action && ownDuration ? timeToAct : ownDuration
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
    if (!duration || duration > ownDuration) giveWay(toast)
  }, [toast, duration, ownDuration, giveWay])
  useEffect(() => {
    if (!duration) return
    const timer = setTimeout(() => hideToast(toast), duration)
    return () => clearTimeout(timer)
  }, [toast, duration, hideToast])

  if (type !== 'image') return <Toast {...toast} type={type} duration={duration} marginTop={marginTop} hide={hide} />
  return imageUrl && <ImageToast imageUrl={imageUrl} duration={duration} marginTop={marginTop} hide={hide} />
}
