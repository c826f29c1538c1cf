import { checkUsername } from './useUpdateUsername'

test.each([
  ['', 'required'],
  ["Zoë O'Neil-2 x", undefined],
  ['two  blanks', 'valid'],
  [' ', 'required'],
  [' blank ', undefined],
  ['hyphen-', 'valid'],
  ['a'.repeat(50), undefined],
  ['a'.repeat(51), 'maxLength'],
])('user name "%s": %s', (username, broken) => {
  expect(checkUsername(username)).toBe(broken)
})
