import { useRef, useState } from 'react'
import { type FocusEvent, type LayoutChangeEvent, type StyleProp, View, type ViewStyle } from 'react-native'
import Animated, { useReducedMotion } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { StyleSheet } from 'react-native-unistyles'
import { HorizontalListHeader } from '@/common/layout/HorizontalListHeader'
import type { AssetFragment } from '@/core/contentful/documents/shared'
import { useIsWatched } from '@/core/screens/useIsWatched'
import { useIsScreenReaderOn } from '@/design-system/hooks/useIsScreenReaderOn'
import type { WinEntry } from '@/store/operations/general'
import { useGlide } from './useGlide'
import { useHold } from './useHold'
import { useIsInSight } from './useIsInSight'
import { WinCard } from './WinCard'
import { getCardWidth } from './winCards'

type HorizontalWinsListProps = {
  /** With an empty entry for each one that is still loading. */
  wins: readonly (WinEntry | undefined)[]
  variant?: string | null
  header: string
  icon?: AssetFragment | null
  onPress: () => void
  style?: StyleProp<ViewStyle>
}

const getWidth = ({ nativeEvent }: LayoutChangeEvent) => nativeEvent.layout.width

/** In a browser a click brings the focus too, but only that of a keyboard shows. */
const isFocusSeen = ({ target }: FocusEvent) =>
  (target as unknown as Partial<Element>).matches?.(':focus-visible') !== false

/** A titled row of wins that glides by, as long as somebody can see it and nobody touches it or goes through it. */
export function HorizontalWinsList({ wins, variant, style, ...header }: HorizontalWinsListProps) {
  const { left, right } = useSafeAreaInsets()
  const [rowWidth, setRowWidth] = useState(0)
  const [groupWidth, setGroupWidth] = useState(0)
  const { isHeld, hold, release } = useHold()
  const focus = useHold()
  // A phone doesn't tell where on the screen it reads.
  const isReadOut = useIsScreenReaderOn()
  const row = useRef<View>(null)
  const isStill = useReducedMotion()
  const isWatched = useIsWatched()

  // The cards must fill the row. Otherwise a gap would show at the end before the first card comes again.
  const canGlide = wins.length > 1 && !wins.includes(undefined) && groupWidth >= rowWidth && rowWidth > 0
  const isLoop = canGlide && !isStill
  const isWatching = isLoop && isWatched
  const isInSight = useIsInSight(row, isWatching)
  const isGliding = isWatching && isInSight && !isHeld && !focus.isHeld && !isReadOut
  const scrollView = useGlide({ isGliding, groupWidth, cardsPerGroup: wins.length })

  const cardStyle = [styles.card, { width: getCardWidth(variant) }]
  // The first cards are repeated at the end, to fill the row until it jumps back to its start.
  const repeated = isLoop ? wins.slice(0, Math.ceil(rowWidth / getCardWidth(variant))) : []

  return (
    <View style={style}>
      <HorizontalListHeader {...header} />
      <View
        ref={row}
        onLayout={event => setRowWidth(getWidth(event))}
        onTouchStart={hold}
        onTouchEnd={release}
        onTouchCancel={release}
        onPointerEnter={hold}
        onPointerLeave={release}
        onFocus={event => isFocusSeen(event) && focus.hold()}
        onBlur={focus.release}
      >
        <Animated.ScrollView
          ref={scrollView}
          horizontal
          showsHorizontalScrollIndicator={false}
          onScrollBeginDrag={hold}
          onScrollEndDrag={release}
          onMomentumScrollBegin={hold}
          onMomentumScrollEnd={release}
        >
          <View style={styles.content(left, right)}>
            <View style={styles.group} onLayout={event => setGroupWidth(getWidth(event))}>
              {wins.map((win, index) => (
                <WinCard key={getKey(win, index)} win={win} variant={variant} style={cardStyle} />
              ))}
            </View>
            <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.group}>
              {repeated.map((win, index) => (
                <WinCard key={getKey(win, index)} win={win} variant={variant} style={cardStyle} tabIndex={-1} />
              ))}
            </View>
          </View>
        </Animated.ScrollView>
      </View>
    </View>
  )
}

/** A player can win twice in a second. */
const getKey = (win: WinEntry | undefined, index: number) => [win?.username, win?.timestamp, index].join('-')

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  // Above and below there is room for the shadows of the cards.
  content: (left: number, right: number) => ({
    flexDirection: 'row',
    paddingTop: gridSize(),
    paddingBottom: gridSize(),
    paddingLeft: gridSize() + left,
    paddingRight: gridSize() + right,
  }),
  group: { flexDirection: 'row' },
  card: { marginHorizontal: gridSize() },
}))
