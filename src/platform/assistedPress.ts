/** Lets screen readers, switches and keyboards press what fingers press inside an animation. Touches don't count. */
export const assistedPress = (label: string | undefined, onPress: () => void) =>
  ({ accessible: true, focusable: true, role: 'button', 'aria-label': label, onClick: onPress }) as const
