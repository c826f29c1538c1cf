import { findConfirmationFault, findPasswordFault } from './passwordRules'

test.each([
  ['', 'required'],
  ['Abcde1!', 'minLength'],
  ['Abcdefg1', 'valid'],
  ['abcdef1!', 'valid'],
  ['Abcdef1!', undefined],
  ['Abcdef1é', undefined],
])('password "%s": %s', (password, fault) => {
  expect(findPasswordFault(password)).toBe(fault)
})

test.each([
  ['', 'required'],
  ['Abcdef1! ', 'match'],
  ['Abcdef1!', undefined],
])('"%s" as confirmation: %s', (confirmPassword, fault) => {
  expect(findConfirmationFault({ password: 'Abcdef1!', confirmPassword })).toBe(fault)
})
