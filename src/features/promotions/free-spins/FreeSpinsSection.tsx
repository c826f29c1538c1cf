import { brand } from '@/brands/brand'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { mapRead } from '@/core/reading/mapRead'
import { useTranslation } from '@/i18n/useTranslation'
import { useGetFreeSpins } from '@/store/api/free-spins'
import { PromotionGroups } from '../overview/PromotionGroups'
import { FreeSpinsCard } from './FreeSpinsCard'

/** The free spins that a player has or can take. */
export function FreeSpinsSection() {
  const { t } = useTranslation()
  const [freeSpinsName = '', loyaltyProgramName = ''] = usePromotionNames(['FreeSpins', 'LoyaltyProgram'])
  const values = { freeSpinsName, loyaltyProgramName }
  const awards = useGetFreeSpins()
  const awarded = mapRead(awards, all =>
    all.filter(({ status }) => status === 'Awarded' || status === 'AwardAttempted'),
  )
  const waiting = mapRead(awards, all =>
    all.filter(({ status }) => brand.canClaimFreeSpins && status === 'ReadyToBeClaimed'),
  )

  return (
    <PromotionGroups
      groups={[
        { title: t('profile.promotions.freeSpins.awardedTitle'), reads: [awarded] },
        { title: t('profile.promotions.freeSpins.readyToBeClaimedTitle'), reads: [waiting] },
      ]}
      renderCard={freeSpin => <FreeSpinsCard key={freeSpin.id} freeSpin={freeSpin} />}
      empty={{
        title: t('profile.promotions.freeSpins.emptyStateTitle', values),
        description: t('profile.promotions.freeSpins.emptyStateDescription', values),
      }}
      failure={{
        header: t('profile.promotions.freeSpins.errorStateHeader', values),
        informationText: t('profile.promotions.freeSpins.errorStateInformationText', values),
      }}
    />
  )
}
