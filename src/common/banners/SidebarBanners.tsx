import { View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { Banner } from './Banner'
import { getTileSize, repeatToFill } from './bannerSizes'
import { Carousel } from './Carousel'
import { useBannerCarousel } from './useBannerCarousel'

/** Banners as a row of cards, for brands whose menu stands at the side. */
export function SidebarBanners({ profileIds }: { profileIds?: string[] }) {
  const { banners, window, isActive, selectedIndex, carouselProps } = useBannerCarousel(profileIds)
  const { gridSize } = useUnistyles().theme.spacing
  const gap = gridSize(2)
  const size = getTileSize(window, gap)
  const row = { width: window.width, height: size.height + 2 * gridSize(1.5) }
  const [only, ...others] = banners ?? []

  if (banners && !only) return null
  return (
    <View style={row}>
      {only && !others.length && (
        <View style={[styles.tile, size]}>
          <Banner {...only} {...size} windowWidth={window.width} selected repeat={isActive} />
        </View>
      )}
      {others.length > 0 && (
        <Carousel
          {...carouselProps}
          loop
          data={repeatToFill(banners ?? [], size.width + gap, window.width)}
          itemSize={size.width + gap}
          style={row}
          renderItem={({ item, index }) => (
            <View style={[styles.tile, size]}>
              <Banner {...item} {...size} windowWidth={window.width} selected={index === selectedIndex} />
            </View>
          )}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create(({ placeholder, radius, shadows, spacing: { gridSize } }) => ({
  tile: {
    top: gridSize(1.5),
    left: gridSize(2),
    overflow: 'hidden',
    borderRadius: radius.brand,
    backgroundColor: placeholder,
    ...shadows.default,
  },
}))
