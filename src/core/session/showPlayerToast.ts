import { hideToasts, type ToastItem, useToasts } from '@/design-system/toasts/useToasts'
import { onLoginEnd } from '@/login/loginEnd'

const shownIds = new Set<string>()

/** A toast about the player, which never outlives the login: whoever comes next on this device must not read it. */
export function showPlayerToast(toast: ToastItem & { id: string }) {
  shownIds.add(toast.id)
  useToasts.getState().show(toast)
}

onLoginEnd(() => {
  hideToasts(({ id }) => !!id && shownIds.has(id))
  shownIds.clear()
})
