import type { ReactElement } from 'react'
import { ReadContent } from '@/common/reads/ReadContent'
import { FormSheetHeader } from '@/common/sheets/FormSheetHeader'
import { useRefreshByUser } from '@/core/reading/useRefreshByUser'
import { useParams } from '@/core/screens/useParams'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { IconButton } from '@/design-system/atoms/IconButton'
import { FormSheetScrollView } from '@/design-system/components/FormSheetScrollView'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import type { FenrookTournamentV2 } from '@/store/operations/fenrook-tournaments'
import type { MultiplierTournamentV2 } from '@/store/operations/multiplier-tournaments'
import { isFenrookTournament } from '../tournamentKind'
import { useTournament } from '../useTournament'
import { TournamentAllPlayersRankingList } from './TournamentAllPlayersRankingList'
import { useFenrookLeaderboard } from './useFenrookLeaderboard'
import { useMultiplierLeaderboard } from './useMultiplierLeaderboard'
import { useRefreshLeaderboard } from './useRefreshLeaderboard'

/** All players of a tournament by their place. */
export function TournamentRankingFormSheet() {
  const { t } = useTranslation()
  const params = useParams('TournamentRankingFormSheet')
  const { refetchByUser, isRefetchingByUser } = useRefreshByUser(useRefreshLeaderboard(params))
  const read = useTournament()
  const header = (
    <FormSheetHeader
      title={t('promo.tournaments.details.leaderboardTitle')}
      headerRight={() => (
        <IconButton
          source={IconSource.ArrowClockwise}
          accessibilityLabel={t('common.reloadButton')}
          loading={isRefetchingByUser}
          onPress={refetchByUser}
        />
      )}
    />
  )

  if (!read.data)
    return (
      <FormSheetScrollView stickyHeader={header}>
        <ReadContent read={read} loader={<ActivityIndicator />}>
          {() => null}
        </ReadContent>
      </FormSheetScrollView>
    )
  return isFenrookTournament(read.data) ? (
    <FenrookTournamentAllPlayersRanking tournament={read.data} header={header} />
  ) : (
    <MultiplierTournamentAllPlayersRanking tournament={read.data} header={header} />
  )
}

type AllPlayersRankingProps<Kind> = { tournament: Kind; header: ReactElement }

const FenrookTournamentAllPlayersRanking = ({ tournament, header }: AllPlayersRankingProps<FenrookTournamentV2>) => (
  <TournamentAllPlayersRankingList leaderboard={useFenrookLeaderboard(tournament)} header={header} />
)

const MultiplierTournamentAllPlayersRanking = ({
  tournament,
  header,
}: AllPlayersRankingProps<MultiplierTournamentV2>) => (
  <TournamentAllPlayersRankingList isMultiplier leaderboard={useMultiplierLeaderboard(tournament)} header={header} />
)
