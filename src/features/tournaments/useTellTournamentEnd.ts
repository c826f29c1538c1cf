import { useEffect, useEffectEvent } from 'react'
import { showPlayerToast } from '@/core/session/showPlayerToast'
import { useTranslation } from '@/i18n/useTranslation'
import { useGetFenrookTournamentV2 } from '@/store/api/fenrook-tournaments'
import { useTournamentPhase } from './useTournamentPhase'

/** Tells who is playing a tournament that it has ended. */
export function useTellTournamentEnd(id: number) {
  const { t } = useTranslation()
  const { start = 0, end = Infinity } = useGetFenrookTournamentV2(id).data ?? {}
  const isOver = useTournamentPhase({ start, end }) === 'Finished'
  const tell = useEffectEvent(() =>
    showPlayerToast({ id: 'TournamentEndToast', description: t('promo.tournaments.endedMessage'), type: 'info' }),
  )
  useEffect(() => {
    if (isOver) tell()
  }, [isOver])
}
