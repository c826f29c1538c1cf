import type { UserNotification } from '@/store/operations/notifications'
import { getNotificationImage } from './getNotificationImage'

const animation = { imageSourcePath: 'https://cdn.example/pack.riv' }
const picture = { imageSourcePath: 'https://cdn.example/pack.png', thumbHash: 'abcd' }

test.each([
  [{ amount: 3, name: 'Pack', expiryDate: null, image: picture }, picture],
  [{ riveAnimations: { imageItems: [animation, picture] } }, picture],
  [{ riveAnimations: { imageItems: [animation] }, image: { imageSourcePath: null } }, undefined],
  [undefined, undefined],
])('of %j it is %j', (templateArgumentsV2, image) => {
  expect(getNotificationImage({ templateArgumentsV2 } as UserNotification)).toBe(image)
})
