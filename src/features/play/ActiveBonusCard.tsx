import { PromotionCard } from '@/common/promotions/PromotionCard'
import { format } from '@/core/base/format'
import { formatPercentage } from '@/core/base/number'
import { useAppLanguage } from '@/core/base/useAppLanguage'
import type { PlaythroughBonusEntry } from '@/store/records/bonuses'

/** How far the player has come with the bonus that is in use. */
export function ActiveBonusCard({ bonus }: { bonus: PlaythroughBonusEntry }) {
  const { appLanguage } = useAppLanguage()
  const { currentPlaythroughAmount: current, targetPlaythroughAmount: target } = bonus
  const progress = target > 0 ? Math.min(current / target, 1) : 0
  return (
    <PromotionCard>
      <PromotionCard.Title title={bonus.name ?? ''} caption={format(bonus.balance, appLanguage)} />
      <PromotionCard.Progress
        progress={progress}
        progressPercentage={formatPercentage(progress, appLanguage)}
        progressLabel={`${format(current, appLanguage)} / ${format(target, appLanguage)}`}
      />
    </PromotionCard>
  )
}
