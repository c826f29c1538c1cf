import { View } from 'react-native'
import type { SectionItemFragment } from '@/core/contentful/documents/sections'
import { Grid } from '@/design-system/components/Grid'
import { useSideMargins } from '@/design-system/hooks/useSideMargins'
import { JackpotGate } from '../JackpotGate'
import { useJackpotInstances } from '../useJackpotInstances'
import { JackpotSectionItem } from './JackpotSectionItem'

/** On a tablet several tiles stand side by side. */
const MIN_TILE_WIDTH = 280

/** All jackpots that editors have placed one by one in a section of the lobby. */
export const JackpotSections = ({ configs }: { configs: readonly SectionItemFragment[] }) => (
  <JackpotGate>
    <JackpotTiles configIds={configs.map(({ configId }) => configId).filter(configId => configId !== null)} />
  </JackpotGate>
)

function JackpotTiles({ configIds }: { configIds: number[] }) {
  const { data: instances } = useJackpotInstances(configIds)
  const sideMargins = useSideMargins()
  const jackpots = configIds
    .map(id => instances?.find(({ configId }) => configId === id))
    .filter(jackpot => jackpot !== undefined)

  return (
    jackpots.length > 0 && (
      <View style={sideMargins}>
        <Grid minItemWidth={MIN_TILE_WIDTH}>
          {/* After a drop the next one has a new id, and starts with a closed tile. */}
          {jackpots.map(jackpot => (
            <JackpotSectionItem key={jackpot.id} embedded jackpot={jackpot} />
          ))}
        </Grid>
      </View>
    )
  )
}
