import { useEffect } from 'react'
import { type ToastItem, useToasts } from './useToasts'
import { useToastStage } from './useToastStage'

/** Puts the first toast of the queue on screen that doesn't have to wait. The app needs one of these. */
export function ToastDispatcher({ isHeld }: { isHeld?: (toast: ToastItem) => boolean }) {
  const head = useToasts(({ toasts }) => toasts.find(toast => !isHeld?.(toast)))
  const present = useToastStage(stage => stage.present)

  useEffect(() => present(head), [head, present])

  return null
}
