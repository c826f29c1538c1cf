import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { refreshPromotions } from '@/core/reading/refreshes'
import { useWrite } from '@/core/writing/useWrite'
import { useTranslation } from '@/i18n/useTranslation'
import { useCancelBoostHook, useGetBoostsHook } from '@/store/api/boosts'
import { useReadBoosts } from './useReadBoosts'

/** Gives up a boost, named by the player's instance of it. */
export function useBoostCancellation(boostId: number, onCancelled?: () => unknown) {
  const { t } = useTranslation()
  const [boostFeatureName = ''] = usePromotionNames(['BoostName'])
  const values = { boostFeatureName }
  const cancel = useCancelBoostHook()
  const readBoosts = useReadBoosts()
  const readById = useGetBoostsHook()

  async function isCancelled() {
    if ((await readBoosts()).some(({ boostUserState }) => boostUserState?.id === boostId)) return false
    // One that has ended is still known by its id.
    return !(await readById({ ids: [boostId] })).boostsOverview?.length
  }

  return useWrite({
    changes: ['boost', boostId],
    run: () => cancel(boostId),
    lookUp: { find: isCancelled },
    findDone: isCancelled,
    toastId: 'CancelBoostToast',
    success: t('profile.promotions.boosts.cancelBoostSuccessMessage', values),
    refusal: { general: 'profile.promotions.boosts.cancelBoostErrorMessage', values },
    refresh: refreshPromotions,
    onSuccess: onCancelled,
  })
}
