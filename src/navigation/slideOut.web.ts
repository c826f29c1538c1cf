const timing = { duration: 200, easing: 'ease-out', fill: 'forwards' } as const

/** Lets a closed sheet slide out. Its route no longer exists by then, so a copy without function is animated. */
export function slideOut(layer: HTMLElement) {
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
