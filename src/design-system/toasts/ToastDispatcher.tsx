import { useEffect } from 'react'
import { useToasts } from './useToasts'
import { useToastStage } from './useToastStage'

/** Puts the head of the queue on screen; pictures can wait. Draws nothing itself; the app needs one. */
export function ToastDispatcher({ holdsPictures = false }: { holdsPictures?: boolean }) {
  const head = useToasts(({ toasts }) => toasts.find(({ type }) => !holdsPictures || type !== 'image'))
  const present = useToastStage(stage => stage.present)

  useEffect(() => present(head), [head, present])

  return null
}
