import { useNavigation } from '@react-navigation/native'
import { useLoyaltyRankPromotionalConfiguration } from '@/common/loyalty/useLoyaltyRankPromotionalConfiguration'
import { format } from '@/core/base/format/format'
import { useAppLanguage } from '@/core/base/language/useAppLanguage'
import { closeFormSheets } from '@/core/links/closeFormSheets'
import { navigationRef } from '@/core/links/navigationRef'
import { useTranslation } from '@/i18n/useTranslation'
import { getTranslation } from '@/store/helpers/getTranslation'
import type { FenrookTournamentV2 } from '@/store/operations/fenrook-tournaments'
import { getLoyaltyRank } from '../getLoyaltyRank'
import { isTicketOnlyStake } from '../stake'
import type { TicketAvailability } from './fenrookEntry'

/** The questions and answers on the way into a Fenrook tournament. */
export function useFenrookSheets(tournament: FenrookTournamentV2, { price, policy }: TicketAvailability) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const navigation = useNavigation()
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

  return {
    confirm: (payment: 'Cash' | 'Ticket' | 'TicketAndCash', enter: () => unknown) =>
      navigation.navigate('AlertFormSheet', {
        title: t('promo.tournaments.registrationConfirmTitle'),
        description: t(`promo.tournaments.registrationConfirm${payment}Description`, { amount }),
        confirmButtonText: t('promo.tournaments.allowedActionStatus.buyIn'),
        cancelButtonText: t('promo.tournaments.registrationCancelButton'),
        // Closes the question at once: the button behind it shows that the entry is under way.
        onPressConfirm: () => void enter(),
      }),
    offerDeposit: (lack: 'TicketAndCash' | 'TicketOrCash') =>
      navigation.navigate('AlertFormSheet', {
        title: t('promo.tournaments.insufficientFundsTitle'),
        description: t(`promo.tournaments.insufficientFunds${lack}Description`, { amount }),
        confirmButtonText: t('promo.tournaments.insufficientFundsDepositButton'),
        cancelButtonText: t('promo.tournaments.registrationCancelButton'),
        onPressConfirm: () =>
          void setTimeout(() => navigationRef.navigate('DepositMethodSelection'), closeFormSheets()),
      }),
    askForTicket: () =>
      navigation.navigate('AlertFormSheet', {
        title: t('promo.tournaments.ticketRequiredTitle'),
        description:
          getTranslation(ticketRequirement?.ticketDescription, appLanguage) ||
          (isTicketOnlyStake(price, policy)
            ? t('promo.tournaments.ticketOnlyRequiredDescription')
            : t('promo.tournaments.ticketRequiredDescription', { amount })),
        confirmButtonText: t('promo.tournaments.ticketRequiredConfirmationButton'),
      }),
    showRequirements: () =>
      navigation.navigate('AlertFormSheet', {
        title: t('promo.tournaments.requirementsTitle'),
        description: getRequirements(),
        confirmButtonText: t('promo.tournaments.ticketRequirementsConfirmationButton'),
      }),
  }
}
