import type { ShowAlert } from './alert.types'
import { backButton } from './backButton'

const DOUBLE_PRESS_MS = 500

const css = `
  .alert { box-sizing: border-box; width: min(400px, 100vw - 48px); padding: 24px; border: 0; border-radius: 20px;
    background: light-dark(Canvas, color-mix(in srgb, Canvas 92%, CanvasText)); color: CanvasText; font: 15px/1.45 system-ui, sans-serif;
    box-shadow: 0 16px 48px rgb(0 0 0 / .4); animation: alert-in .16s ease-out }
  .alert::backdrop { background: rgb(0 0 0 / .55) }
  .alert h2 { margin: 0 0 8px; font-size: 19px; line-height: 1.3 }
  .alert p { margin: 0; opacity: .8 }
  .alert form { display: flex; flex-wrap: wrap; justify-content: flex-end; gap: 8px; margin-top: 24px }
  .alert button { min-height: 44px; padding: 0 20px; border: 0; border-radius: 22px; background: none;
    color: inherit; font: inherit; font-weight: 600; cursor: pointer }
  .alert button.preferred, .alert button:only-child { background: CanvasText; color: Canvas }
  @keyframes alert-in { from { opacity: 0; transform: scale(.95) } }
  @media (prefers-reduced-motion) { .alert { animation: none } }`

function add<Tag extends keyof HTMLElementTagNameMap>(
  parent: HTMLElement,
  tag: Tag,
  properties: Partial<HTMLElementTagNameMap[Tag]>,
) {
  return parent.appendChild(Object.assign(document.createElement(tag), properties))
}

export const showAlert: ShowAlert = ({ title, message, buttons, isCancelable = false, appearance = 'light' }) => {
  const dialog = add(document.body, 'dialog', { className: 'alert', role: 'alertdialog', ariaLabel: title })
  dialog.style.colorScheme = appearance
  add(dialog, 'style', { textContent: css })
  add(dialog, 'h2', { textContent: title })
  if (message) add(dialog, 'p', { textContent: message, id: 'alert-message' })
  dialog.setAttribute('aria-describedby', 'alert-message')
  const form = add(dialog, 'form', { method: 'dialog' })
  for (const { key, label, isPreferred = false } of buttons) {
    const className = isPreferred ? 'preferred' : ''
    add(form, 'button', { value: key, textContent: label, autofocus: isPreferred, className })
  }

  const cancel = () => isCancelable && dialog.close()
  const openedAt = performance.now()
  dialog.onkeydown = event => {
    if (event.key !== 'Escape') return
    event.preventDefault()
    cancel()
  }
  dialog.onclick = ({ target, clientX, clientY }) => {
    const { left, right, top, bottom } = dialog.getBoundingClientRect()
    const isInside = clientX >= left && clientX <= right && clientY >= top && clientY <= bottom
    // The second press on what opened the dialog lands here.
    if (target === dialog && !isInside && performance.now() - openedAt > DOUBLE_PRESS_MS) cancel()
  }
  const releaseBackButton = backButton.onPress(() => {
    cancel()
    return true
  })

  return new Promise(resolve => {
    dialog.onclose = () => {
      releaseBackButton()
      dialog.remove()
      resolve(buttons.find(({ key }) => key === dialog.returnValue)?.key)
    }
    dialog.showModal()
  })
}
