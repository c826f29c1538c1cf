/** @jest-environment jsdom */
import { act, useState } from 'react'
import { createRoot } from 'react-dom/client'
import { hideFieldValue } from './hideFieldValue.web'

function PasswordField() {
  const [password, setPassword] = useState('')
  return (
    <div ref={hideFieldValue as never}>
      <input value={password} onChange={event => setPassword(event.target.value)} />
    </div>
  )
}

test('what is typed stands in no attribute of the page', () => {
  act(() => createRoot(document.body.appendChild(document.createElement('div'))).render(<PasswordField />))
  const field = document.querySelector('input')!
  const setValue = Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')!.set!
  act(() => {
    setValue.call(field, 'Zebra-42x')
    field.dispatchEvent(new Event('input', { bubbles: true }))
  })
  expect(field.value).toBe('Zebra-42x')
  expect(document.documentElement.outerHTML).not.toContain('Zebra-42x')
})
