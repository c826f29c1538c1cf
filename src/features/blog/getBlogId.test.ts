import { getBlogId } from './getBlogId'

test.each([
  [{ id: 'a-b', blob: 'x-y' }, 'a-b'],
  [{ blob: 'a-night-out-4fT2' }, '4fT2'],
  [{ blob: '4fT2' }, '4fT2'],
  [{ blob: 'a-night-' }, ''],
  [undefined, ''],
])('%o opens the post "%s"', (params, id) => {
  expect(getBlogId(params)).toBe(id)
})
