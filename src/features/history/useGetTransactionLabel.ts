import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { capitalize } from '@/core/base/format/capitalize'
import { findTextKey, useTranslation } from '@/i18n/useTranslation'
import type { ETxType } from '@/store/enums'

/** Names the kind of a movement; one that the app doesn't know yet is "Unknown". */
export function useGetTransactionLabel() {
  const { t } = useTranslation()
  const [freeSpinsName = ''] = usePromotionNames(['FreeSpins'])
  return (type?: ETxType) =>
    t(findTextKey('profile.history.transactionType', type) ?? 'profile.history.transactionType.unknown', {
      freeSpinsName: capitalize(freeSpinsName),
    })
}
