import { fillPlaceholders } from './fillPlaceholders'

test.each([
  ['?name={nickname}', { nickname: 'a&b=#/+ $&' }, '?name=a%26b%3D%23%2F%2B%20%24%26'],
  ['?mail={email}&again={email}', { email: 'a@b.example' }, '?mail=a%40b.example&again=a%40b.example'],
  ['?id={user_id}&language={language}', { user_id: undefined, language: 'NL' }, '?id={user_id}&language=NL'],
  ['?promotions={promotions}', { promotions: false }, '?promotions=false'],
  ['?a={toString}&b={name}', { name: '{email}', email: 'x' }, '?a={toString}&b=%7Bemail%7D'],
])('%s with %o', (address, values, expected) => {
  expect(fillPlaceholders(address, values)).toBe(expected)
})
