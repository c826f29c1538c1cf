import type { OperatorJackpotInstance } from '@/store/records/operator-jackpots'
import type { Handlers } from './call'
import { toList, toNumber } from './query'

const now = () => Math.floor(Date.now() / 1000)

/** By the configuration ids that pages name: 1 to 3. */
const listInstances = (): OperatorJackpotInstance[] => [
  { id: 701, configId: 1, type: 'bigDrop', value: 1_204_350, startTimestamp: now() - 900_000 },
  { id: 702, configId: 2, type: 'mustDrop', value: 8_420.55, targetV2: 10_000, startTimestamp: now() - 90_000 },
  { id: 703, configId: 3, type: 'timeDrop', value: 512.4, targetV2: now() + 5_400, startTimestamp: now() - 9_000 },
]
const names: Record<number, string> = { 1: 'Sun Vault', 2: 'Tide Pot', 3: 'Hourly Spark' }

export const operatorJackpots: Handlers = {
  GetAvailableOperatorJackpotInstancesByConfigIds: ({ query }) =>
    listInstances()
      .filter(({ configId }) => toList(query.configIds).includes(String(configId)))
      .map(instance => ({ ...instance, translatableName: [{ language: 'EN', content: names[instance.configId]! }] })),
  GetDetailedOperatorJackpotHistory: ({ path, query }) => ({
    detailedOperatorJackpotInstances: Array.from({ length: toNumber(query.pageSize, 10) }, (_, index) => ({
      id: Number(path.configId) * 100 + index,
      winner: {
        displayName: ['Mila•••', 'Finn•••', 'Noor•••', 'Jo•••'][index % 4],
        userInfo: { isMale: index % 2 === 1, province: ['Antwerp', 'Limburg', 'Liege'][index % 3] },
      },
      value: 9_950 - index * 410,
      finishTimestamp: now() - (index + 1) * 190_000,
    })),
  }),
}
