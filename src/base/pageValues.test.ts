import { toScriptValue } from './pageValues'

test('no name can end the script that it stands in', () => {
  const value = { lastName: '</script><script>alert(1)</script>\u2028' }
  const text = toScriptValue(value)
  expect(text).not.toMatch(/[<\u2028]/)
  expect(JSON.parse(text)).toEqual(value)
})
