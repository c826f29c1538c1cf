import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { useTranslation } from '@/i18n/useTranslation'
import { useGetSportsBoostedAccountOverview } from '@/store/api/sports-boosted-account'
import type { SportsBoostedAccountEntry } from '@/store/operations/sports-boosted-account'
import { PromotionGroups } from '../overview/PromotionGroups'
import { BoostedAccountCard } from './BoostedAccountCard'
import { boostedAccountGroups, toGroups } from './sportPromotionGroups'

export function BoostedAccountsSection() {
  const { t } = useTranslation()
  const [sportsBoostedAccountsName = ''] = usePromotionNames(['SportsBoostedAccountsName'])
  const values = { sportsBoostedAccountsName }
  const read = useGetSportsBoostedAccountOverview()
  const groups = toGroups(read, boostedAccountGroups, key =>
    t(`profile.promotions.sport.boostedAccounts.${key}`, values),
  )

  return (
    <PromotionGroups
      groups={groups}
      renderCard={(account: SportsBoostedAccountEntry) => (
        <BoostedAccountCard key={account.id} boostedAccount={account} />
      )}
      empty={{
        title: t('profile.promotions.sport.boostedAccounts.emptyStateTitle', values),
        description: t('profile.promotions.sport.boostedAccounts.emptyStateDescription', values),
      }}
    />
  )
}
