import { useEffect } from 'react'
import { useToasts } from './useToasts'
import { useToastStage } from './useToastStage'

/** Puts the head of the queue on screen. Draws nothing itself; the app needs one. */
export function ToastDispatcher() {
  const head = useToasts(({ toasts }) => toasts[0])
  const present = useToastStage(stage => stage.present)

  useEffect(() => present(head), [head, present])

  return null
}
