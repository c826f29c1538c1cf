import { getNow } from '@/base/time/clock'
import { useGetBoosterPackHook } from '@/store/booster-pack-client/api'
import { BOOSTER_PACKS_PAGE } from './useBoosterPack'
import { useEnsureBoosterPackToken } from './useBoosterPackToken'

/** Reads the packs that can still be opened. */
export function useReadClosedPacks() {
  const readPacks = useGetBoosterPackHook()
  const ensureToken = useEnsureBoosterPackToken()
  return async () => {
    await ensureToken()
    const { boosterPacks = [] } = await readPacks({ ...BOOSTER_PACKS_PAGE, boosterPackStatus: 'Active' })
    return boosterPacks.filter(({ expirationDate }) => !expirationDate || expirationDate * 1000 > getNow())
  }
}
