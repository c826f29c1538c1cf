import { getJackpots } from '../jackpots'
import type { Handlers } from './call'
import { toList, toNumber } from './query'

const toCents = (value: number) => Math.round(value * 100) / 100

export const operatorJackpots: Handlers = {
  GetAvailableOperatorJackpotInstancesByConfigIds: ({ world, query }) =>
    getJackpots(world)
      .filter(({ configId }) => toList(query.configIds).includes(String(configId)))
      .map(({ seed, growth, countedUntil, winners, ...jackpot }) => ({ ...jackpot, value: toCents(jackpot.value) })),
  GetDetailedOperatorJackpotHistory: ({ world, path, query }) => {
    const jackpot = getJackpots(world).find(({ configId }) => String(configId) === path.configId)
    const winners = query.winTimestampOrder === 'ascending' ? jackpot?.winners.toReversed() : jackpot?.winners
    return { detailedOperatorJackpotInstances: winners?.slice(0, toNumber(query.pageSize, 10)) ?? [] }
  },
}
