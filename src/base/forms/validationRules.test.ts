import { validationRules } from './validationRules'

test.each([
  ['passwordValid', 'Abcdefg1', false],
  ['passwordValid', 'Abcdef1!', true],
  ['passwordValid', 'Abcde1!', false],
  ['emailValid', 'a.b@site.example.c', false],
  ['emailValid', 'a.b@site.example.co', true],
] as const)('%s of "%s": %s', (rule, text, isValid) => {
  expect(validationRules[rule].test(text)).toBe(isValid)
})
