import { format } from '@/base/format/format'
import { formatNumber, formatPercentage } from '@/base/format/number'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useFormatMoment } from '@/i18n/useFormatMoment'
import { useTranslation } from '@/i18n/useTranslation'
import { getTranslation } from '@/store/helpers/getTranslation'
import type { ClaimableDepositBonus } from '@/store/operations/bonuses'

/** The conditions of a bonus in words; nothing where the bonus has none. */
export function useDepositBonusInformation(bonus: ClaimableDepositBonus) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const formatMoment = useFormatMoment()
  const { minimalValidDeposit, maxPayout, maxPayoutType } = bonus

  function getMaxPayout() {
    if (typeof maxPayout !== 'number') return undefined
    if (maxPayoutType === 'FixedAmount') return format(maxPayout, appLanguage)
    if (maxPayoutType !== 'Multiplier') return undefined
    return t('profile.deposit.depositBonus.maxPayoutMultiplier', { value: formatNumber(maxPayout, appLanguage) })
  }
  return {
    image: bonus.images?.imageItems?.[0]?.imageSourcePath,
    description: getTranslation(bonus.scalingFactor?.description, appLanguage),
    expiryDate: formatMoment(bonus.expiryDate),
    playthroughRequirement: `${formatNumber(bonus.playthrough, appLanguage)}x`,
    percentage: formatPercentage(bonus.percentage / 100, appLanguage),
    limit: format(bonus.limit, appLanguage),
    minimalValidDeposit: typeof minimalValidDeposit === 'number' ? format(minimalValidDeposit, appLanguage) : undefined,
    maxPayout: getMaxPayout(),
  }
}
