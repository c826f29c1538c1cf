const timing = { duration: 200, easing: 'ease-out', fill: 'forwards' } as const

/** The second press of a fast pair was meant for the sheet, not for what appears in its place. */
function catchPresses() {
  const shield = document.createElement('div')
  shield.dataset.testid = 'press-shield'
  Object.assign(shield.style, { position: 'fixed', inset: 0 })
  document.body.append(shield)
  setTimeout(() => shield.remove(), timing.duration)
}

/** Lets a closed sheet slide out. Its route is gone by then, so a lifeless copy takes the way down. */
export function slideOut(layer: HTMLElement) {
  catchPresses()
  if (matchMedia('(prefers-reduced-motion: reduce)').matches) return
  const copy = layer.cloneNode(true) as HTMLElement
  const scrolled = [...layer.querySelectorAll('*')].map(({ scrollTop }) => scrollTop)
  copy.inert = true
  document.body.append(copy)
  copy.querySelectorAll('*').forEach((element, index) => {
    if (scrolled[index]) element.scrollTop = scrolled[index]
  })
  // These would load again.
  copy.querySelectorAll('iframe, video').forEach(element => element.remove())

  const [backdrop, panel] = copy.querySelectorAll<HTMLElement>('[data-sheet]')
  backdrop?.animate({ opacity: 0 }, timing)
  const motion = panel?.animate({ transform: 'translateY(100%)' }, timing)
  if (motion) motion.onfinish = () => copy.remove()
  else copy.remove()
}
