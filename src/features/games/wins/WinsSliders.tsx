import { useNavigation } from '@react-navigation/native'
import type { StyleProp, ViewStyle } from 'react-native'
import type { SectionItemFragment } from '@/core/contentful/documents/sections'
import type { RecentWinsSliderFragment, TopWinsSliderFragment } from '@/core/contentful/documents/sliders'
import { useRecentWinsParams, useTopWinsParams } from '@/core/contentful/useListParameters'
import { useThemedIcon } from '@/core/contentful/useThemedIcon'
import type { Read } from '@/core/reading/Read'
import { toItems } from '@/core/reading/toItems'
import { useGetRecentWins, useGetTopWins } from '@/store/api/general'
import type { GetTopWinsParams, WinEntry } from '@/store/operations/general'
import { HorizontalWinsList } from './HorizontalWinsList'

type WinsSliderProps<Slider> = { config: Slider | SectionItemFragment; style?: StyleProp<ViewStyle> }

const FRESH = { query: { staleTime: 1_000_000 } }
const PLACEHOLDERS = 10

/** A row of what players have won last. */
export function RecentWinsSlider({ config, style }: WinsSliderProps<RecentWinsSliderFragment>) {
  const params = useRecentWinsParams(config)
  return <WinsSlider config={config} params={params} read={useGetRecentWins(params, FRESH)} style={style} />
}

/** A row of the highest wins of the last days. */
export function TopWinsSlider({ config, style }: WinsSliderProps<TopWinsSliderFragment>) {
  const params = useTopWinsParams(config)
  return <WinsSlider config={config} params={params} read={useGetTopWins(params, FRESH)} style={style} />
}

type WinsRow = WinsSliderProps<RecentWinsSliderFragment | TopWinsSliderFragment> & {
  params: GetTopWinsParams
  read: Pick<Read<WinEntry[]>, 'data' | 'isError'>
}

/** Without wins there is no row, and no title either. */
function WinsSlider({ config, params, read, style }: WinsRow) {
  const navigation = useNavigation()
  const icon = useThemedIcon(config)
  const wins = toItems(read, PLACEHOLDERS)
  if (!wins.length) return null
  return (
    <HorizontalWinsList
      wins={wins}
      variant={'variant' in config ? config.variant : undefined}
      header={('name' in config && config.name) || ('label' in config && config.label) || ''}
      icon={icon}
      onPress={() => navigation.navigate('Wins', { params })}
      style={style}
    />
  )
}
