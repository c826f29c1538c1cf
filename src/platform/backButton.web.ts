import type { BackButton } from './backButton.types'

const listeners: (() => boolean)[] = []

// One entry of the history stands for everything that can still be closed; going back to the first uses it up.
const arm = () => history.pushState('app', '')

addEventListener('popstate', () => {
  const isTaken = listeners.toReversed().some(listener => listener())
  if (isTaken) arm()
  else history.back()
})

/** The browser's back button acts like a phone's. */
export const backButton: BackButton = {
  onPress: listener => {
    if (history.state !== 'app') arm()
    listeners.push(listener)
    return () => void listeners.splice(listeners.indexOf(listener), 1)
  },
}
