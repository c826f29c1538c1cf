import { useEffect } from 'react'
import { useToasts } from './useToasts'
import { useToastStage } from './useToastStage'

/** Puts the first toast of the queue on screen; with `holdsPictures`, pictures wait. The app needs one of these. */
export function ToastDispatcher({ holdsPictures = false }: { holdsPictures?: boolean }) {
  const head = useToasts(({ toasts }) => toasts.find(({ type }) => !holdsPictures || type !== 'image'))
  const present = useToastStage(stage => stage.present)

  useEffect(() => present(head), [head, present])

  return null
}
