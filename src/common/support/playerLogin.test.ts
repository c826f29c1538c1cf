import { holdRequests, OFFLINE } from '@/core/session/holdRequests'
import { useIdentityStore } from '@/login/identity'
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

  // One that could not be deleted is not shown either, and goes at the next opening.
  logout.mockRejectedValueOnce(new Error('Try again'))
  await expect(openAs()).rejects.toThrow('Try again')
  await openAs()
  expect(logout).toHaveBeenCalledTimes(3)
  await openAs('ann')
  expect(logout).toHaveBeenCalledTimes(3)

  // The app may end before a player who has signed in to the chat is signed out.
  await signIn('token')
  expect(logout).toHaveBeenCalledTimes(4)
  await openAs('bob')
  expect(logout).toHaveBeenCalledTimes(5)

  logout.mockRejectedValue(new Error('There is none'))
  await expect(openAs('ann')).rejects.toThrow('There is none')
  // Without a connection every logout fails.
  holdRequests(OFFLINE, true)
  await expect(openAs('ann')).rejects.toThrow('There is none')
  holdRequests(OFFLINE, false)
  await openAs('ann')
})
