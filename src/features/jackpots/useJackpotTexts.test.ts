import { renderHook } from '@testing-library/react-native'
import type { OperatorJackpotInstance } from '@/store/operations/operator-jackpots'
import { useJackpotTexts } from './useJackpotTexts'

jest.mock('@/core/contentful/useConfiguration', () => ({ useConfiguration: () => ({ data: { title: 'Velmora' } }) }))

const NOW = Date.UTC(2026, 11, 23, 10)
const inHours = (hours: number) => NOW / 1000 + hours * 3600
const brasko: OperatorJackpotInstance = {
  id: 1,
  configId: 1,
  type: 'mustDrop',
  value: 999_999.99,
  targetV2: 5000,
  startTimestamp: inHours(-1),
  translatableName: [{ language: 'EN', content: 'Brasko' }],
}

test.each<[Partial<OperatorJackpotInstance>, caption: string, heading: string]>([
  [{}, 'Drops before €5,000.00', '€999,999.99'],
  [{ type: 'bigDrop', value: 1_234_567.89 }, 'Drops randomly', '€1,234,568'],
  [{ startTimestamp: inHours(2) }, 'Coming soon', '02:00:00'],
  [{ startTimestamp: inHours(100.5) }, 'Coming soon', '100:30:00'],
  [{ startTimestamp: inHours(0) }, 'Drops before €5,000.00', '€999,999.99'],
  [{ type: 'timeDrop', value: 5, targetV2: inHours(25) + 600 }, 'Drops before 25h:10m:00s', '€5.00'],
  [{ type: 'timeDrop', value: 5, targetV2: inHours(0) }, 'Dropping soon', '€5.00'],
  [{ type: 'newDrop' as 'bigDrop', value: 5 }, '', '€5.00'],
])('%j says "%s" above "%s"', (changes, caption, heading) => {
  const jackpot = { ...brasko, ...changes }
  const { getCaption, getHeading } = renderHook(useJackpotTexts).result.current
  expect([getCaption(jackpot, NOW), getHeading(jackpot, NOW)]).toEqual([caption, heading])
})
