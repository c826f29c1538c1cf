import type { TicketPolicy } from '@/base/enums'
import { format } from '@/base/format/format'
import { useLoyaltyRankPromotionalConfiguration } from '@/common/loyalty/useLoyaltyRankPromotionalConfiguration'
import { PromotionDetails } from '@/common/promotions/PromotionDetails'
import { IconSource } from '@/design-system/icons'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import type { FenrookTournamentV2 } from '@/store/operations/fenrook-tournaments'
import { getLoyaltyRank } from '../getLoyaltyRank'
import { getStakeLabel } from '../stake'
import { useFenrookTournamentStatus } from '../useFenrookTournamentStatus'
import { useStartEndRows } from './useStartEndRows'

export function FenrookTournamentInfoRows({ tournament }: { tournament: FenrookTournamentV2 }) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const { status } = useFenrookTournamentStatus(tournament)
  const { buyInPrice, rebuyPrice, ticketRequirement, maxRebuys, gameName, additionalRequirement } = tournament
  const { loyaltyRankName } = useLoyaltyRankPromotionalConfiguration(getLoyaltyRank(additionalRequirement))
  const startEndRows = useStartEndRows(tournament)

  const tickets = status?.numberOfTicketsLeft ?? 0
  const toStake = (price?: number, policy?: TicketPolicy) =>
    getStakeLabel({
      price,
      amount: format(price, appLanguage),
      policy,
      separator: policy === 'REPLACES_BUY_IN' ? t('common.or') : t('common.and'),
      ticket: tickets
        ? t('promo.tournaments.ticketWithAvailableLabel', { count: tickets })
        : t('promo.tournaments.ticketLabel'),
    })

  function getRebuys() {
    if (!maxRebuys) return '-'
    const rebuysLeft = status?.reBuysLeft
    return typeof rebuysLeft === 'number'
      ? t('promo.tournaments.details.rebuysAvailableValue', { rebuysLeft, maxRebuys })
      : String(maxRebuys)
  }

  return (
    <PromotionDetails
      title={t('promo.tournaments.details.generalInformationTitle')}
      rows={[
        {
          icon: IconSource.Coins,
          label: t('promo.tournaments.details.registrationPriceLabel'),
          value: toStake(buyInPrice, ticketRequirement?.buyInTicketPolicy),
        },
        {
          icon: IconSource.ClockClockwise,
          label: t('promo.tournaments.details.rebuyPriceLabel'),
          value: toStake(rebuyPrice, ticketRequirement?.reBuyTicketPolicy),
        },
        {
          icon: IconSource.ArrowClockwise,
          label: t('promo.tournaments.details.rebuysAvailableLabel'),
          value: getRebuys(),
        },
        { icon: IconSource.Games, label: t('promo.tournaments.details.gameNameLabel'), value: gameName || '-' },
        {
          icon: IconSource.ListChecks,
          label: t('promo.tournaments.details.additionalRequirementLabel'),
          value: additionalRequirement === 'Unknown' ? tournament.additionalRequirementOther : loyaltyRankName,
        },
        ...startEndRows,
      ]}
    />
  )
}
