import type { ETxType } from '@/base/enums'
import { capitalize } from '@/base/format/capitalize'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { findTextKey, useTranslation } from '@/i18n/useTranslation'

/** Names the kind of a movement; one that the app doesn't know yet is "Unknown". */
export function useGetTransactionLabel() {
  const { t } = useTranslation()
  const [freeSpinsName = ''] = usePromotionNames(['FreeSpins'])
  return (type?: ETxType) =>
    t(findTextKey('profile.history.transactionType', type) ?? 'profile.history.transactionType.unknown', {
      freeSpinsName: capitalize(freeSpinsName),
    })
}
