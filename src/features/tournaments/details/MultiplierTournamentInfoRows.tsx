import { format } from '@/base/format/format'
import { formatNumber } from '@/base/format/number'
import { useLoyaltyRankPromotionalConfiguration } from '@/common/loyalty/useLoyaltyRankPromotionalConfiguration'
import { PromotionDetails } from '@/common/promotions/PromotionDetails'
import { useConfigurationSettings } from '@/core/settings/useConfigurationSettings'
import { IconSource } from '@/design-system/icons'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import type { MultiplierTournamentV2 } from '@/store/operations/multiplier-tournaments'
import { useMultiplierTournamentStatus } from '../useMultiplierTournamentStatus'
import { useStartEndRows } from './useStartEndRows'

export function MultiplierTournamentInfoRows({ tournament }: { tournament: MultiplierTournamentV2 }) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const { status } = useMultiplierTournamentStatus(tournament)
  const hasBonuses = useConfigurationSettings()?.features.bonusesEnabled
  const { prizePool, withdrawableCredits, bonusCredits, minimumBet, contentFilter } = tournament
  const { minimumLoyaltyRank = 'Standard' } = tournament.multiplierTournamentLoyaltySettings ?? {}
  const { loyaltyRankName } = useLoyaltyRankPromotionalConfiguration(minimumLoyaltyRank)
  const startEndRows = useStartEndRows(tournament)

  const toCredits = (amount?: number) => (amount && hasBonuses ? format(amount, appLanguage) : '')
  const toText = (value?: number | null) => (typeof value === 'number' ? formatNumber(value, appLanguage) : '')

  return (
    <PromotionDetails
      title={t('promo.tournaments.details.generalInformationTitle')}
      rows={[
        {
          icon: IconSource.Coins,
          label: t('promo.tournaments.details.prizePoolLabel'),
          value: format(prizePool, appLanguage),
        },
        {
          icon: IconSource.Coins,
          label: t('promo.tournaments.details.withdrawableCreditsLabel'),
          value: toCredits(withdrawableCredits),
        },
        {
          icon: IconSource.Gift,
          label: t('promo.tournaments.details.bonusCreditsLabel'),
          value: toCredits(bonusCredits),
        },
        {
          icon: IconSource.Coins,
          label: t('promo.tournaments.details.minimumBetLabel'),
          value: format(minimumBet, appLanguage),
        },
        { icon: IconSource.Medal, label: t('promo.tournaments.details.myRankLabel'), value: toText(status?.myRank) },
        {
          icon: IconSource.ListChecks,
          label: t('promo.tournaments.details.additionalRequirementLabel'),
          value: minimumLoyaltyRank !== 'Standard' && loyaltyRankName,
        },
        {
          icon: IconSource.BarChart,
          label: t('promo.tournaments.details.minimumOddsLabel'),
          value: toText(contentFilter?.minimumOdds),
        },
        ...startEndRows,
      ]}
    />
  )
}
