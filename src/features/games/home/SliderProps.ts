import type { StyleProp, ViewStyle } from 'react-native'
import type { SlidersLayoutFragment } from '@/core/contentful'

type Collection = NonNullable<SlidersLayoutFragment['slidersCollection']>
/** An entry of a tab of sliders. */
export type SliderConfig = NonNullable<Collection['items'][number]>

export type SliderProps<Config = SliderConfig> = { config: Config; style?: StyleProp<ViewStyle> }
