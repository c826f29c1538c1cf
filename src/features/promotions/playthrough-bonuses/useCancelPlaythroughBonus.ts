import { useWrite } from '@/core/writing/useWrite'
import { useTranslation } from '@/i18n/useTranslation'
import { useCancelPlaythroughBonusHook, useGetPlaythroughBonusHistoryHook } from '@/store/api/bonuses'
import { refreshBonusMoney } from './refreshBonusMoney'

/** Gives a bonus up with all that is left of it. */
export function useCancelPlaythroughBonus(id: number, onCancelled?: () => unknown) {
  const { t } = useTranslation()
  const cancel = useCancelPlaythroughBonusHook()
  const readHistory = useGetPlaythroughBonusHistoryHook()

  /** It may also have been completed or have expired. */
  async function isRefused() {
    const { items = [] } = await readHistory({ pageSize: 100, pageNumber: 0 })
    return items.some(bonus => bonus.id === id && bonus.status === 'Refused')
  }

  return useWrite({
    changes: ['playthroughBonus', id],
    run: () => cancel(id),
    lookUp: { find: isRefused },
    findDone: isRefused,
    toastId: 'CancelPlaythroughBonusToast',
    success: t('profile.promotions.playthroughBonus.cancelPlaythroughBonusSuccessMessage'),
    refusal: { general: 'profile.promotions.playthroughBonus.cancelPlaythroughBonusErrorMessage' },
    refresh: refreshBonusMoney,
    onSuccess: onCancelled,
  })
}
