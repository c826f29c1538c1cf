import { useNavigation } from '@react-navigation/native'
import type { StyleProp, ViewStyle } from 'react-native'
import { useNow } from '@/base/time/useNow'
import { HorizontalListHeader } from '@/common/layout/HorizontalListHeader'
import { useThemedIcon } from '@/core/contentful/useThemedIcon'
import { toItems } from '@/core/reading/toItems'
import { useTournamentLists } from '../useTournamentLists'
import { TournamentsHorizontalList } from './TournamentsHorizontalList'
import { getRequest, sortTournaments, type TournamentsRowConfig } from './tournamentsRow'

type TournamentsSliderProps = { config: TournamentsRowConfig; style?: StyleProp<ViewStyle> }

/** A titled row of tournaments that editors have placed on a page. */
export function TournamentsSlider({ config, style }: TournamentsSliderProps) {
  const navigation = useNavigation()
  const icon = useThemedIcon(config)
  const now = useNow()
  const { params, types } = getRequest(config)
  const { data, isError, answeredAt } = useTournamentLists(params, types)
  const tournaments = toItems({ data: data && sortTournaments(data, Math.max(now, answeredAt)), isError })
  const title = (config.__typename === 'TournamentsSlider' ? config.name : config.label) ?? ''

  return (
    <TournamentsHorizontalList
      header={
        <HorizontalListHeader
          header={title}
          icon={icon}
          onPress={() => navigation.navigate('TournamentsOverview', { title })}
        />
      }
      tournaments={tournaments}
      style={style}
    />
  )
}
