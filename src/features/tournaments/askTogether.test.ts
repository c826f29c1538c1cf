import { askTogether } from './askTogether'

test('ids of one moment share a request, later ones have another', async () => {
  const ask = jest.fn(async (ids: number[]) => ids.length)
  const read = askTogether<number>()
  expect(await Promise.all([read(1, ask), read(2, ask), read(1, ask)])).toEqual([2, 2, 2])
  expect(await read(3, ask)).toBe(1)
  expect(ask.mock.calls).toEqual([[[1, 2]], [[3]]])
})
