import { readClash } from './readClash'

const createToken = (claims: unknown) => `head.${btoa(JSON.stringify(claims))}.signature`

test('what a token does not tell is a dash', () => {
  expect(readClash(createToken({ connection: 'Itsme', data: { email: '' } }))).toEqual({
    connection: 'Itsme',
    texts: { email: '-', phoneNumber: '-', nationalNumber: '-' },
  })
})

test.each(['', 'nonsense', createToken(null), createToken({ data: { email: 'a@example.com' } })])(
  'there is nothing to link to with the token "%s"',
  token => expect(readClash(token)).toBeUndefined(),
)
