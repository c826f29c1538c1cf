import { getAccountName, getOfferedConnections } from './linkedIdentities'

const itsme = { connectionName: 'Itsme' }

test.each([
  { enabled: undefined, isDebug: true, offered: [] },
  { enabled: [], isDebug: true, offered: [] },
  {
    enabled: [{ connectionName: 'apple' }, itsme, { connectionName: 'unknown' }],
    isDebug: false,
    offered: ['Itsme', 'apple'],
  },
  {
    enabled: [itsme],
    isDebug: true,
    offered: ['Itsme', 'apple', 'facebook', 'google-oauth2', 'snapchat', 'twitter'],
  },
])('with $enabled enabled, in a debug build: $isDebug', ({ enabled, isDebug, offered }) => {
  expect(getOfferedConnections(enabled, isDebug).map(({ name }) => name)).toEqual(offered)
})

const profileData = { phone_number: '+32470000000', email: 'own@example.com', name: 'Lotte' }
const user = { sub: '1', phone_number: '+32470000001', email: 'login@example.com' }
test.each([
  { connection: 'Itsme', data: profileData, name: '+32470000000' },
  { connection: 'apple', data: profileData, name: 'own@example.com' },
  { connection: 'Itsme', data: { name: 'Lotte' }, name: 'Lotte' },
  { connection: 'Itsme', data: undefined, name: '+32470000001' },
  { connection: 'apple', data: undefined, name: 'login@example.com' },
] as const)('$connection with $data is recognised by $name', ({ connection, data, name }) => {
  expect(getAccountName(connection, { profileData: data }, user)).toBe(name)
})
