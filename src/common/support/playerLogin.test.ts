import { useIdentityStore } from '@/core/session/identity'
import { supportChat } from '@/platform/supportChat'
import { claimConversation, signIn } from './playerLogin'

const openAs = (sub?: string) => {
  useIdentityStore.setState({ user: sub ? { sub } : undefined })
  return claimConversation()
}

test('a conversation is deleted before anybody but its player can see it', async () => {
  const { logout } = jest.mocked(supportChat)
  await openAs()
  await openAs('ann')
  await openAs('ann')
  expect(logout).not.toHaveBeenCalled()

  let finish = () => {}
  logout.mockReturnValueOnce(new Promise(resolve => (finish = resolve)))
  const isOpen = jest.fn()
  const opening = openAs('bob').then(isOpen)
  await Promise.resolve()
  expect(isOpen).not.toHaveBeenCalled()
  finish()
  await opening

  logout.mockRejectedValueOnce(new Error('There is none'))
  await openAs()
  await openAs('ann')
  expect(logout).toHaveBeenCalledTimes(2)

  // The app may end before a player who has signed in to the chat is signed out.
  await signIn('token')
  expect(logout).toHaveBeenCalledTimes(3)
  await openAs('bob')
  expect(logout).toHaveBeenCalledTimes(4)
})
