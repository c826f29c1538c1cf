import { capitalize } from '@/base/format/capitalize'
import { usePromotionFrozenGuard } from '@/common/promotions/freeze/usePromotionFrozenGuard'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { refreshPromotions } from '@/core/reading/refreshes'
import { useWrite } from '@/core/writing/useWrite'
import { Button } from '@/design-system/atoms/Button'
import { useTranslation } from '@/i18n/useTranslation'
import { useClaimFreeSpinsHook, useGetFreeSpinsByIdHook } from '@/store/api/free-spins'

/** Takes an award that waits for the player. */
export function FreeSpinsClaimButton({ freeSpinsId }: { freeSpinsId: number }) {
  const { t } = useTranslation()
  const [freeSpinsName = ''] = usePromotionNames(['FreeSpins'])
  const claim = useClaimFreeSpinsHook()
  const read = useGetFreeSpinsByIdHook()

  async function isClaimed() {
    const { status } = await read(freeSpinsId)
    return status === 'Awarded' || status === 'AwardAttempted'
  }

  const { run, isRunning } = useWrite({
    changes: ['freeSpins', freeSpinsId],
    guard: usePromotionFrozenGuard(),
    run: () => claim(freeSpinsId),
    lookUp: { find: isClaimed },
    findDone: isClaimed,
    toastId: 'ClaimFreeSpinsToast',
    success: t('profile.promotions.freeSpins.claimSuccessMessage', { freeSpinsName: capitalize(freeSpinsName) }),
    refusal: { general: 'profile.promotions.freeSpins.claimErrorMessage', values: { freeSpinsName } },
    refresh: refreshPromotions,
  })
  return <Button title={t('profile.promotions.freeSpins.claimButton')} loading={isRunning} onPress={() => run()} />
}
