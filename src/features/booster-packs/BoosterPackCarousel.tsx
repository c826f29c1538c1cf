import { useRef, useState } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { StyleSheet } from 'react-native-unistyles'
import { Carousel, type CarouselRef } from '@/common/banners/Carousel'
import { pauseRive, playRive } from '@/common/media/rive'
import { Pagination } from '@/design-system/components/Pagination'
import { useTranslation } from '@/i18n/useTranslation'
import type { RiveHandle } from '@/platform/RiveView.types'
import type { BoosterPackEntry } from '@/store/booster-pack-client/operations'
import { BoosterPackCarouselItem } from './BoosterPackCarouselItem'
import { getCarouselHeight } from './boosterPackRules'

/** Packs to swipe through; only the animation in view plays. */
export function BoosterPackCarousel({ packs }: { packs: BoosterPackEntry[] }) {
  const { t } = useTranslation()
  const { width, height } = useWindowDimensions()
  const { top, bottom } = useSafeAreaInsets()
  const carousel = useRef<CarouselRef>(null)
  const views = useRef(new Map<number, RiveHandle>())
  const [page, setPage] = useState(0)
  const carouselHeight = getCarouselHeight(height - top - bottom)

  function keep(index: number, view?: RiveHandle) {
    if (!view) return void views.current.delete(index)
    views.current.set(index, view)
    if (index === page) playRive(view)
  }
  function rest(next: number) {
    setPage(next)
    views.current.forEach((view, index) => (index === next ? playRive(view) : pauseRive(view)))
  }

  return (
    <View style={styles.column}>
      <Carousel
        ref={carousel}
        data={packs}
        loop={false}
        itemSize={width}
        layout={{ type: 'parallax', scale: 0.9, offset: width / 9 }}
        style={{ width, height: carouselHeight }}
        onSnapToItem={rest}
        renderItem={({ item, index }) => (
          <BoosterPackCarouselItem
            item={item}
            height={carouselHeight - 32}
            autoPlay={index === 0}
            onChange={view => keep(index, view)}
          />
        )}
      />
      <Pagination
        current={page}
        total={packs.length}
        textDivider={t('common.paginationDivider')}
        onChange={next => (next > page ? carousel.current?.next() : carousel.current?.prev())}
      />
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  // As wide as the window, whatever the list around it keeps free.
  column: { alignItems: 'center', gap: gridSize(), marginHorizontal: -gridSize(2) },
}))
