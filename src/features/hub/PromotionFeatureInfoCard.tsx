import { useState } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { ContentBlock } from '@/common/content/ContentBlock'
import type { PromotionFeatureInfoItemFragment } from '@/core/contentful/documents/richContentBlocks'
import { IconButton } from '@/design-system/atoms/IconButton'
import { Image } from '@/design-system/atoms/Image'
import { Pressable } from '@/design-system/atoms/Pressable'
import { Text } from '@/design-system/atoms/Text'
import { IconSource } from '@/design-system/icons'
import { PromotionFeatureDetails } from './PromotionFeatureDetails'

type PromotionFeatureInfoCardProps = {
  feature: PromotionFeatureInfoItemFragment
  style?: StyleProp<ViewStyle>
  /** Where the parent keeps the content off the edges. */
  embedded?: boolean
}

/** What a feature is about; opened it tells more. */
export function PromotionFeatureInfoCard({ feature, style, embedded = false }: PromotionFeatureInfoCardProps) {
  const [isOpen, setIsOpen] = useState(false)
  const toggle = () => setIsOpen(!isOpen)
  const title = feature.title ?? ''
  const background = isOpen ? feature.backgroundFull : feature.backgroundCompact
  const size = isOpen ? 280 : 120

  return (
    // For fingers only: the button inside is the one for screen readers and keys.
    <Pressable accessible={false} onPress={toggle} style={style}>
      <ContentBlock embedded={embedded}>
        <View style={[styles.card, isOpen ? styles.openCard : styles.closedCard]}>
          <View style={styles.background}>
            <Image source={{ uri: background?.url }} width={640} height={360} style={styles.fill} />
          </View>
          <View style={styles.texts}>
            <Text.H5 style={styles.title}>{title}</Text.H5>
            <Text.Body1 style={styles.text}>{feature.description}</Text.Body1>
          </View>
          {isOpen && <PromotionFeatureDetails feature={feature} />}
          <IconButton
            variant="brand"
            size={16}
            source={isOpen ? IconSource.CaretUp : IconSource.CaretDown}
            accessibilityLabel={title}
            aria-expanded={isOpen}
            onPress={toggle}
            style={styles.toggle}
          />
          <View aria-hidden style={[styles.feature, isOpen ? styles.openFeature : styles.closedFeature]}>
            <Image source={{ uri: feature.icon?.url }} width={size} height={size} resizeMode="contain" />
          </View>
        </View>
      </ContentBlock>
    </Pressable>
  )
}

const styles = StyleSheet.create(({ color, radius, spacing: { gridSize } }) => ({
  card: { gap: gridSize(2), minHeight: gridSize(14), padding: gridSize(2) },
  closedCard: { paddingLeft: gridSize(16), marginTop: gridSize() },
  // Below the picture, which would else cover the title.
  openCard: { paddingTop: gridSize(24), marginTop: gridSize(12) },
  background: {
    position: 'absolute',
    inset: 0,
    overflow: 'hidden',
    borderRadius: radius.brand,
    // White can be read on it until the picture is there.
    backgroundColor: color['dark-constant'],
  },
  fill: { width: '100%', height: '100%' },
  texts: { gap: gridSize(0.5) },
  title: { paddingRight: gridSize(4), color: color['white-constant'] },
  text: { color: color['white-constant'] },
  toggle: { position: 'absolute', top: gridSize(), right: gridSize() },
  feature: { position: 'absolute', pointerEvents: 'none' },
  closedFeature: { top: -gridSize(), left: 0, transform: [{ rotate: '-15deg' }] },
  openFeature: { top: -gridSize(12), left: 0, right: 0, alignItems: 'center' },
}))
