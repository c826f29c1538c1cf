import { harmlessly } from './harmlessly'

test.each([
  ['throws', () => JSON.parse('{') as unknown],
  ['is refused later', () => Promise.reject(new Error('offline'))],
])('A report that %s is written down, and its caller goes on', async (_, report) => {
  const write = jest.spyOn(console, 'error').mockReturnValue()
  expect(() => harmlessly(report)).not.toThrow()
  await Promise.resolve()
  expect(write).toHaveBeenCalledTimes(1)
  write.mockRestore()
})
