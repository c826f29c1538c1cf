import { format } from '@/base/format/format'
import { useLoyaltyRankPromotionalConfiguration } from '@/common/loyalty/useLoyaltyRankPromotionalConfiguration'
import { openDeposit } from '@/core/links/openFromSheet'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import { getTranslation } from '@/store/helpers/getTranslation'
import type { FenrookTournamentV2 } from '@/store/operations/fenrook-tournaments'
import { getLoyaltyRank } from '../getLoyaltyRank'
import { isTicketOnlyStake } from '../stake'
import type { FenrookEntry } from './useFenrookEntry'

/** What the player is asked or told on the way into a Fenrook tournament; nothing where no question is left. */
export function useFenrookQuestion(
  tournament: FenrookTournamentV2,
  { question, availability: { price, policy, isRegistered } }: Pick<FenrookEntry, 'question' | 'availability'>,
  enter: () => unknown,
) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const { ticketRequirement, additionalRequirement, additionalRequirementOther: requirement } = tournament
  const { loyaltyRankName: rank } = useLoyaltyRankPromotionalConfiguration(getLoyaltyRank(additionalRequirement))
  const amount = format(price, appLanguage)

  function getRequirements() {
    if (additionalRequirement !== 'Unknown' && rank)
      return t('promo.tournaments.requirementsLoyaltyDescription', { rank })
    return requirement
      ? t('promo.tournaments.requirementsDescription', { requirement })
      : t('promo.tournaments.requirementsGenericDescription')
  }

  const confirm = (payment: 'Cash' | 'Ticket' | 'TicketAndCash') => ({
    title: t(`promo.tournaments.${isRegistered ? 'allowedActionStatus.rebuy' : 'registrationConfirmTitle'}`),
    description:
      payment === 'Cash' && !price
        ? undefined
        : t(`promo.tournaments.registrationConfirm${payment}Description`, { amount }),
    confirmButtonText: t(`promo.tournaments.allowedActionStatus.${isRegistered ? 'rebuy' : 'buyIn'}`),
    cancelButtonText: t('promo.tournaments.registrationCancelButton'),
    onPressConfirm: enter,
  })
  const offerDeposit = (lack: 'Cash' | 'TicketAndCash' | 'TicketOrCash') => ({
    title: t('promo.tournaments.insufficientFundsTitle'),
    description: t(`promo.tournaments.insufficientFunds${lack}Description`, { amount }),
    confirmButtonText: t('promo.tournaments.insufficientFundsDepositButton'),
    cancelButtonText: t('promo.tournaments.registrationCancelButton'),
    onPressConfirm: openDeposit,
  })

  switch (question) {
    case 'confirmCash':
      return confirm('Cash')
    case 'confirmTicket':
      return confirm('Ticket')
    case 'confirmTicketAndCash':
      return confirm('TicketAndCash')
    case 'offerDeposit':
      return offerDeposit('Cash')
    case 'offerDepositOrTicket':
      return offerDeposit('TicketOrCash')
    case 'offerDepositBesideTicket':
      return offerDeposit('TicketAndCash')
    case 'askForTicket':
      return {
        title: t('promo.tournaments.ticketRequiredTitle'),
        description:
          getTranslation(ticketRequirement?.ticketDescription, appLanguage) ||
          (isTicketOnlyStake(price, policy)
            ? t('promo.tournaments.ticketOnlyRequiredDescription')
            : t('promo.tournaments.ticketRequiredDescription', { amount })),
        confirmButtonText: t('promo.tournaments.ticketRequiredConfirmationButton'),
      }
    case 'showRequirements':
      return {
        title: t('promo.tournaments.requirementsTitle'),
        description: getRequirements(),
        confirmButtonText: t('promo.tournaments.ticketRequirementsConfirmationButton'),
      }
    default:
      return undefined
  }
}
