import { useWindowDimensions } from 'react-native'
import type { SectionItemFragment } from '@/core/contentful/documents/sections'
import { MultipleJackpotsAssets, ResourceType } from '@/core/contentful/resourceKeys'
import { useContentfulResourceByCodename } from '@/core/contentful/useContentfulResourceByCodename'
import { breakpoints } from '@/theme'
import { JackpotGate } from '../JackpotGate'
import { useJackpotInstances } from '../useJackpotInstances'
import { JackpotsRive } from './JackpotsRive'

type JackpotsSectionProps = { config: SectionItemFragment }

/** The board of several jackpots, in the file that editors have for the width of the window. */
export function JackpotsSection({ config }: JackpotsSectionProps) {
  const isMobile = useWindowDimensions().width <= breakpoints.regular.max['device-width'].sm
  const { data: files } = useContentfulResourceByCodename({ codename: ResourceType.MultipleJackpots })
  const { data: jackpots } = useJackpotInstances(Object.keys(config.jackpotTypeByConfigIDs ?? {}).map(Number))
  const { MultipleJackpotsMobileRive, MultipleJackpotsDesktopRive } = MultipleJackpotsAssets
  const url = files[isMobile ? MultipleJackpotsMobileRive : MultipleJackpotsDesktopRive]?.asset

  return (
    <JackpotGate>
      {url && <JackpotsRive key={url} config={config} isMobile={isMobile} jackpots={jackpots} url={url} />}
    </JackpotGate>
  )
}
