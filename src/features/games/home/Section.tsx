import { View } from 'react-native'
import type { SectionFragment } from '@/core/contentful'
import { SectionItem } from '@/features/games/sliders/SectionItem'
import type { SliderProps } from './SliderProps'

/** Blocks of different kinds, one below the other. */
export const Section = ({ config, style }: SliderProps<SectionFragment>) => (
  <View style={style}>
    {config.sectionItemsCollection?.items.map(
      item => item && <SectionItem key={`${item.type}-${item.label}-${item.sys.id}`} section={item} />,
    )}
  </View>
)
