import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { refreshPromotions } from '@/core/reading/refreshes'
import { useWrite } from '@/core/writing/useWrite'
import { useTranslation } from '@/i18n/useTranslation'
import { useCancelBoostHook, useGetBoostsOverviewV2Hook } from '@/store/api/boosts'

const statuses = ['Active', 'Unclaimed', 'Scheduled'] as const

/** Gives up a boost, named by the player's instance of it. */
export function useBoostCancellation(boostId: number, onCancelled?: () => unknown) {
  const { t } = useTranslation()
  const [boostFeatureName = ''] = usePromotionNames(['BoostName'])
  const values = { boostFeatureName }
  const cancel = useCancelBoostHook()
  const readBoosts = useGetBoostsOverviewV2Hook()

  async function isGone() {
    const lists = await Promise.all(statuses.map(status => readBoosts({ status })))
    return !lists.some(({ boostsOverview }) => boostsOverview?.some(boost => boost.boostUserState?.id === boostId))
  }

  return useWrite({
    changes: ['boost', boostId],
    run: () => cancel(boostId),
    lookUp: { find: isGone },
    toastId: 'CancelBoostToast',
    success: t('profile.promotions.boosts.cancelBoostSuccessMessage', values),
    refusal: { general: 'profile.promotions.boosts.cancelBoostErrorMessage', values },
    refresh: refreshPromotions,
    onSuccess: onCancelled,
  })
}
