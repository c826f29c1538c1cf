import { format } from '@/base/format/format'
import { formatNumber, formatPercentage } from '@/base/format/number'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import type { PlaythroughBonusEntry } from '@/store/operations/bonuses'

/** What a player reads of a bonus, in the words of the app language. */
export function usePlaythroughBonusInformation(bonus: PlaythroughBonusEntry) {
  const { appLanguage } = useAppLanguage()
  const { currentPlaythroughAmount: current, targetPlaythroughAmount: target, maxPayout } = bonus
  const toMoney = (amount: number) => format(amount, appLanguage)
  const progress = target > 0 ? current / target : 0

  return {
    image: bonus.images?.imageItems?.[0]?.imageSourcePath,
    /** Above 1 for a player who has played on. */
    progress,
    progressPercentage: formatPercentage(Math.min(progress, 1), appLanguage, { maximumFractionDigits: 0 }),
    balance: toMoney(bonus.balance),
    amount: toMoney(bonus.amount),
    currentPlaythroughAmount: toMoney(current),
    targetPlaythroughAmount: toMoney(target),
    playthroughRequirement: `${formatNumber(bonus.playthrough, appLanguage)}x`,
    maxPayout: typeof maxPayout === 'number' ? toMoney(maxPayout) : undefined,
  }
}
export type PlaythroughBonusInformation = ReturnType<typeof usePlaythroughBonusInformation>
