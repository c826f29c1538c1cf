import { skipToken, useQuery, useQueryClient } from '@tanstack/react-query'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { refreshMoney, refreshPromotions } from '@/core/reading/refreshes'
import { useWrite, type Write } from '@/core/writing/useWrite'
import {
  getGetBoosterPackInfiniteQueryKey,
  useClaimBoosterPackHook,
  useGetBoosterPackHook,
} from '@/store/booster-pack-client/api'
import type { BoosterPackEntry, BoosterPackServiceId } from '@/store/booster-pack-client/operations'
import { BOOSTER_PACKS_PAGE } from './useBoosterPack'
import { useEnsureBoosterPackToken } from './useBoosterPackToken'

export const BOOSTER_PACK_REFUSALS = 'common.notifications.boosterPackBadRequestType'

type Opening = { boosterPackId: BoosterPackServiceId; onOpened?: (pack: BoosterPackEntry) => unknown }

const getOpenedKey = (id: BoosterPackServiceId) => ['openedBoosterPack', id]

/** What a pack held that was opened a moment ago, by whatever animation. */
export const useOpenedPack = (id: BoosterPackServiceId) =>
  useQuery<BoosterPackEntry>({ queryKey: getOpenedKey(id), queryFn: skipToken }).data

type Options = Pick<Write<Opening, BoosterPackEntry>, 'showRefusal' | 'keepsScreenIfUnsent'> & {
  boosterPackName?: string
}

/** Opens a pack, which pays its prize. The list of unopened ones stays as it is: the player is looking at the result. */
export function useClaimBoosterPack({ boosterPackName, ...rest }: Options = {}) {
  const [kindOfPack = ''] = usePromotionNames(['BoosterPackName'])
  const client = useQueryClient()
  const claim = useClaimBoosterPackHook()
  const readPacks = useGetBoosterPackHook()
  const ensureToken = useEnsureBoosterPackToken()

  return useWrite<BoosterPackEntry, Opening>({
    changes: ['boosterPack'],
    getPart: ({ boosterPackId }) => boosterPackId,
    async run({ boosterPackId }, step) {
      await ensureToken()
      return (await step(() => claim({ boosterPackId }))) || { id: boosterPackId }
    },
    lookUp: {
      async find({ boosterPackId }) {
        await ensureToken()
        const { boosterPacks = [] } = await readPacks({ ...BOOSTER_PACKS_PAGE, boosterPackStatus: 'Claimed' })
        return boosterPacks.find(({ id }) => id === boosterPackId) ?? false
      },
    },
    toastId: 'ClaimBoosterPackToast',
    refusal: {
      group: BOOSTER_PACK_REFUSALS,
      general: 'profile.promotions.boosterpacks.errorClaimingBoosterPack',
      values: { boosterPackName: boosterPackName || kindOfPack },
    },
    ...rest,
    onSuccess(pack, { boosterPackId, onOpened }) {
      client.setQueryData(getOpenedKey(boosterPackId), pack)
      onOpened?.(pack)
    },
    refresh: () =>
      Promise.all([
        refreshPromotions(client),
        refreshMoney(client),
        client.invalidateQueries({ queryKey: getGetBoosterPackInfiniteQueryKey({ boosterPackStatus: 'Claimed' }) }),
      ]),
  })
}
