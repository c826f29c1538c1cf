import { create } from 'zustand'
import type { StatusVariant } from '@/design-system/StatusVariant'
import { useToastStage } from './useToastStage'

export type ToastType = StatusVariant | 'blurred' | 'image'

export type ToastItem = {
  title?: string
  /** The only line where there is no title. */
  description?: string
  type?: ToastType
  /** Milliseconds on screen, 5000 unless given; with 0 the toast stays until the player closes it. */
  duration?: number
  /** Invites the player to something, for which it isn't always the moment. */
  isOffer?: boolean
  /** Names the situation: a toast replaces the queued one of the same id. */
  id?: string
  action?: { label: string; onPress: () => void }
  /** The picture of an "image" toast. */
  imageUrl?: string
  /** Takes the place of the status icon. */
  thumbnail?: { url: string; thumbHash?: string }
  /** Runs each time the toast comes on screen. */
  onShow?: () => void
}

type ToastTexts = Pick<ToastItem, 'title' | 'description'>

type Toasts = {
  /** The first one that nothing holds back is on screen, or about to be. */
  toasts: readonly ToastItem[]
  show: (toast: ToastTexts, options?: ToastItem) => void
  _hide: (toast: ToastItem) => void
  _giveWay: (toast: ToastItem) => void
}

/** Those that have been on screen and stay so long that others don't wait for them. */
const lastingToasts = new WeakSet<ToastItem>()

/** The queue of short messages that all of the app shares. */
export const useToasts = create<Toasts>()(set => ({
  toasts: [],
  show: (toast, options) => set(({ toasts }) => ({ toasts: enqueue(toasts, { ...toast, ...options }) })),
  _hide: toast => set(({ toasts }) => ({ toasts: toasts.filter(other => other !== toast) })),
  _giveWay: toast => void lastingToasts.add(toast),
}))

/** Takes away toasts, shown or waiting, that are no longer true. */
export const hideToasts = (isOver: (toast: ToastItem) => boolean) =>
  useToasts.setState(({ toasts }) => ({ toasts: toasts.filter(toast => !isOver(toast)) }))

function enqueue(toasts: readonly ToastItem[], toast: ToastItem) {
  const queued = toast.id ? toasts.find(({ id }) => id === toast.id) : undefined
  const item = { ...queued, ...toast }

  // Without its picture it would hold the screen unseen, with no button to close it.
  if (item.type === 'image' && !item.imageUrl) return toasts.filter(other => other !== queued)
  if (queued) return toasts.map(other => (other === queued ? item : other))

  const { toast: onScreen } = useToastStage.getState()
  const isLasting = (other: ToastItem) => other.duration === 0 || lastingToasts.has(other)
  // An error doesn't wait for one that has yet to come, or to return, either.
  const next = toasts.findIndex(other =>
    item.type === 'error' ? isLasting(other) : other === onScreen && lastingToasts.has(other),
  )
  return next < 0 ? [...toasts, item] : [...toasts.slice(0, next), item, ...toasts.slice(next)]
}
