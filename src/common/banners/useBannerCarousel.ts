import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef, useState } from 'react'
import { useSafeAreaFrame } from 'react-native-safe-area-context'
import { useConfiguration } from '@/core/contentful/useConfiguration'
import { useContentfulBanners } from '@/core/contentful/useContentfulBanners'
import { useAppState } from '@/core/session/presence/useAppState'
import type { CarouselRef } from './Carousel'

/** A page's banners, moving on by themselves while somebody can see them. */
export function useBannerCarousel(profileIds?: string[]) {
  const banners = useContentfulBanners(profileIds)
  const { width, height } = useSafeAreaFrame()
  const seconds = useConfiguration().data?.bannerSliderTimer
  const isActive = useAppState() === 'active'
  const carousel = useRef<CarouselRef>(null)
  const [selectedIndex, setSelectedIndex] = useState(0)
  const [isDragged, setIsDragged] = useState(false)

  // Coming back shows the next banner, not the one already seen; so does turning the device.
  useFocusEffect(
    // oxlint-disable-next-line react/exhaustive-deps -- it must run again when the window's size changes
    useCallback(() => carousel.current?.next(), [width, height]),
  )
  useFocusEffect(
    useCallback(() => {
      if (!seconds || !isActive || isDragged) return
      const timer = setTimeout(() => carousel.current?.next(), seconds * 1000)
      return () => clearTimeout(timer)
      // oxlint-disable-next-line react/exhaustive-deps -- a swipe begins a new wait
    }, [seconds, isActive, isDragged, selectedIndex]),
  )

  const carouselProps = { ref: carousel, onSnapToItem: setSelectedIndex, onDrag: setIsDragged }
  return { banners, window: { width, height }, isActive, selectedIndex, carouselProps }
}
