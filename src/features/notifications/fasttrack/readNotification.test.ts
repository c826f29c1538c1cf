import { getToast, readNotification } from './readNotification'

test.each([
  ['{"Title":null}', { Title: null }],
  [{ Message: 'Hello' }, { Message: 'Hello' }],
  ['{"Event":"message"}', undefined],
  ['{broken', undefined],
  ['12', undefined],
  ['"{}"', undefined],
  ['null', undefined],
  [undefined, undefined],
])('%j is read as %j', (data, notification) => expect(readNotification(data)).toEqual(notification))

const picture = (imageUrl: string) => ({ type: 'image', imageUrl, duration: 0 })

test.each([
  [{ MobileImageUrl: ' ', Data: { MobileImage: '' }, ImageUrl: ' a.png ', Message: 'Hello' }, picture('a.png')],
  [{ MobileImageUrl: 'b.png', Data: { MobileImage: 'c.png' }, ImageUrl: 'a.png' }, picture('b.png')],
  [{ Data: { MobileImage: 'c.png' }, ImageUrl: 'a.png' }, picture('c.png')],
  [{ Data: null, Message: '<p>A <b>present</b></p>' }, { description: 'A present' }],
  [{ Message: '<p> </p>' }, undefined],
])('%j shows %j', (notification, toast) => expect(getToast(notification)).toEqual(toast))
