import { supportChat } from '@/platform/supportChat'
import { initialize, reset } from './channels'

const log: string[] = []
const take = (name: string, delayMs: number) => async (channelKey?: string) => {
  const step = [name, channelKey].filter(Boolean).join(' ')
  log.push(step)
  await new Promise(resolve => setTimeout(resolve, delayMs))
  log.push(`${step} done`)
  if (channelKey === 'broken') throw new Error('No such channel')
}

beforeEach(() => {
  log.length = 0
  jest.clearAllMocks()
  jest.mocked(supportChat.initialize).mockImplementation(take('initialize', 1))
  jest.mocked(supportChat.reset).mockImplementation(take('reset', 5))
})

test('steps run one after the other, and a failed one passes its error to its caller only', async () => {
  const first = initialize('broken')
  const last = [reset('broken'), initialize('help'), reset('help')]
  await expect(first).rejects.toThrow('No such channel')
  await Promise.all(last)
  const expected = ['initialize broken', 'reset', 'initialize help', 'reset']
  expect(log).toEqual(expected.flatMap(step => [step, `${step} done`]))
})

test.each(['help', 'limits'])(
  'a screen on the %s channel keeps it when the help screen before it leaves late',
  async next => {
    await Promise.all([initialize('help'), initialize(next), reset('help')])
    expect(supportChat.reset).not.toHaveBeenCalled()
    await reset(next)
    expect(supportChat.reset).toHaveBeenCalledTimes(1)
  },
)
