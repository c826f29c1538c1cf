import type { BackButton } from './backButton.types'

const listeners: (() => boolean)[] = []
let armedLength = 0

// One entry on top of the history stands for everything that can still be closed; going back uses it up.
function arm() {
  history.pushState('app', '')
  armedLength = history.length
}

addEventListener('popstate', () => {
  const isTaken = listeners.toReversed().some(listener => listener())
  // If the browser tab has no page before the app, the app stays open and must hear the next press too.
  if (isTaken || !navigation.canGoBack) arm()
  else history.back()
})

// Pages in frames, such as the login, add entries of their own, which "back" would have to use up first. Some of these pages
// are closed before they have loaded, so the next press looks for their entries too.
for (const event of ['load', 'click'])
  document.addEventListener(event, () => armedLength && history.length > armedLength && arm(), true)

/** The browser's back button acts like a phone's. */
export const backButton: BackButton = {
  onPress: listener => {
    if (history.state !== 'app') arm()
    listeners.push(listener)
    return () => void listeners.splice(listeners.indexOf(listener), 1)
  },
}
