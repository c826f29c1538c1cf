import { format } from '@/base/format/format'
import { Stamp } from '@/design-system/atoms/Stamp'
import { Typography } from '@/design-system/atoms/Typography'
import { IconSource } from '@/design-system/icons'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import type { FenrookTournamentV2 } from '@/store/operations/fenrook-tournaments'
import { getTicketAvailability } from '../entry/fenrookEntry'
import { isTicketOnlyStake } from '../stake'
import { useFenrookTournamentStatus } from '../useFenrookTournamentStatus'

/** The price of the player's next entry: money, a ticket, or both. */
export function FenrookStake({ tournament }: { tournament: FenrookTournamentV2 }) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const { status } = useFenrookTournamentStatus(tournament)
  const { isRegistered, policy, price } = getTicketAvailability(tournament, status)
  const { numberOfTicketsLeft: tickets = 0, reBuysLeft } = status ?? {}
  const isTicketOnly = isTicketOnlyStake(price, policy)

  return (
    <>
      <Typography.Subtitle2>
        {isRegistered
          ? t('promo.tournaments.rebuyLabel', { count: reBuysLeft ?? 0 })
          : t('promo.tournaments.registrationLabel')}
      </Typography.Subtitle2>
      {!isTicketOnly && <Stamp type="neutral" icon={IconSource.CoinsFilled} label={format(price, appLanguage)} />}
      {!isTicketOnly && policy !== 'NONE' && (
        <Typography.Subtitle2>{policy === 'REPLACES_BUY_IN' ? t('common.or') : t('common.and')}</Typography.Subtitle2>
      )}
      {policy !== 'NONE' && (
        <Stamp
          type="neutral"
          icon={IconSource.Ticket}
          label={
            tickets > 0
              ? t('promo.tournaments.ticketWithAvailableLabel', { count: tickets })
              : t('promo.tournaments.ticketLabel')
          }
        />
      )}
    </>
  )
}
