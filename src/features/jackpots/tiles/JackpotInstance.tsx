import { View } from 'react-native'
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { brand } from '@/brands/brand'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Image } from '@/design-system/atoms/Image'
import { Pressable } from '@/design-system/atoms/Pressable'
import { IconSource } from '@/design-system/icons'
import type { OperatorJackpotInstance } from '@/store/operations/operator-jackpots'
import { useJackpotTexts } from '../useJackpotTexts'
import { getJackpotArtwork } from './jackpotArtwork'
import { JackpotCaption } from './JackpotCaption'
import { JackpotHeading } from './JackpotHeading'
import { JackpotInstanceCollapsibleContent } from './JackpotInstanceCollapsibleContent'
import { ASPECT_RATIO } from './tileShape'

const PANEL_HEIGHT = 264

type JackpotInstanceProps = {
  jackpot: OperatorJackpotInstance
  isOpen: boolean
  toggle: () => void
  /** Whether the jackpot is for sports, which has artwork of its own. */
  isFuskalo: boolean
}

/** A jackpot in the brand's own art; a press shows its last winners below. */
export function JackpotInstance({ jackpot, isOpen, toggle, isFuskalo }: JackpotInstanceProps) {
  const white = useUnistyles().theme.color['white-constant']
  const { art, background } = getJackpotArtwork(jackpot.type, isFuskalo)
  const name = useJackpotTexts().getName(jackpot)
  const panelStyle = useAnimatedStyle(() => ({ height: withTiming(isOpen ? PANEL_HEIGHT : 0) }))

  return (
    <View style={styles.tile}>
      {background && <Image source={background} width={0} height={0} style={styles.background} />}
      <View style={styles.shade} />
      <Pressable role="button" aria-expanded={isOpen} onPress={toggle} style={styles.row}>
        {art && (
          <Image source={art} accessibilityLabel={name} resizeMode="contain" width={0} height={0} style={styles.art} />
        )}
        <View style={styles.texts}>
          <JackpotCaption jackpot={jackpot} />
          <JackpotHeading jackpot={jackpot} />
        </View>
        <IconSvg
          source={isOpen ? IconSource.ArrowUpFilled : IconSource.ArrowDownFilled}
          color={white}
          size={20}
          style={styles.arrow}
        />
      </Pressable>
      <Animated.View style={[styles.panel, panelStyle]}>
        {/* What is closed cannot be reached by a keyboard or a screen reader either. */}
        <View style={[styles.content, !isOpen && styles.hidden]}>
          <JackpotInstanceCollapsibleContent jackpot={jackpot} isOpen={isOpen} />
        </View>
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create(({ color, radius, spacing: { gridSize } }) => ({
  tile: { overflow: 'hidden', borderRadius: radius.brand, backgroundColor: color['dark-constant'] },
  background: { position: 'absolute', inset: 0, width: 'auto', height: 'auto' },
  shade: {
    position: 'absolute',
    inset: 0,
    opacity: brand.jackpotShade,
    backgroundColor: color['dark-constant'],
  },
  row: { justifyContent: 'center', width: '100%', aspectRatio: ASPECT_RATIO },
  // The artwork ends where the texts begin. Except for "orlenda", its left side is empty and is moved out of the tile.
  art:
    brand.jackpotArt === 'orlenda'
      ? { width: '57%', height: '85%' }
      : { width: '65%', height: '85%', marginLeft: '-8%' },
  texts: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: '55%',
    right: 0,
    justifyContent: 'center',
    gap: gridSize(0.5),
    paddingHorizontal: gridSize(),
  },
  arrow: { position: 'absolute', top: gridSize(0.5), right: gridSize(0.5) },
  panel: { overflow: 'hidden' },
  content: { height: PANEL_HEIGHT },
  hidden: { display: 'none' },
}))
