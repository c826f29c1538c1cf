import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { config } from '@/brands/config'
import { Banner } from './Banner'
import { getBandSize } from './bannerSizes'
import { Carousel } from './Carousel'
import { useBannerCarousel } from './useBannerCarousel'

/** Banners as wide as the window. */
export function DefaultBanners({ profileIds }: { profileIds?: string[] }) {
  const { banners, window, isActive, selectedIndex, carouselProps } = useBannerCarousel(profileIds)
  const size = getBandSize(window, config.TENANT_NAME)
  const [only, ...others] = banners ?? []

  if (banners && !only) return null
  return (
    <View style={[styles.band, size]}>
      {only && !others.length && <Banner {...only} {...size} windowWidth={window.width} selected repeat={isActive} />}
      {others.length > 0 && (
        <Carousel
          {...carouselProps}
          loop
          data={banners ?? []}
          itemSize={size.width}
          style={size}
          renderItem={({ item, index }) => (
            <Banner {...item} {...size} windowWidth={window.width} selected={index === selectedIndex} />
          )}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create(({ placeholder }) => ({ band: { backgroundColor: placeholder } }))
