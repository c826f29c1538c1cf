import { useNavigation } from '@react-navigation/native'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { HorizontalListHeader } from '@/common/layout/HorizontalListHeader'
import type { SectionItemFragment } from '@/core/contentful/documents/sections'
import type { BlogSliderFragment } from '@/core/contentful/documents/sliders'
import { useThemedIcon } from '@/core/contentful/useThemedIcon'
import { toItems } from '@/core/reading/toItems'
import { HorizontalBlogList } from './HorizontalBlogList'
import { useBlogs } from './useBlogs'

/** Posts change rarely. */
const STALE_TIME = 1_000_000

type BlogSliderProps = { config: BlogSliderFragment | SectionItemFragment; style?: StyleProp<ViewStyle> }

/** A titled row of the latest posts; without any there is no row. */
export function BlogSlider({ config, style }: BlogSliderProps) {
  const navigation = useNavigation()
  const icon = useThemedIcon(config)
  const blogs = toItems(useBlogs({ staleTime: STALE_TIME }), 10)
  const { name, variant } = config.__typename === 'BlogSlider' ? config : { name: config.label, variant: null }
  const look = { variant: variant || 'vertical' }
  if (!blogs.length) return null

  return (
    <View style={style}>
      <HorizontalListHeader header={name ?? ''} icon={icon} onPress={() => navigation.navigate('BlogOverview', look)} />
      <HorizontalBlogList {...look} blogs={blogs} />
    </View>
  )
}
