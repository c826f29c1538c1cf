import { useState } from 'react'
import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { isPhoneWidth } from '@/common/banners/bannerSizes'
import type { GameHighlightSectionFragment } from '@/core/contentful/documents/sections'
import { Button } from '@/design-system/atoms/Button'
import { Image } from '@/design-system/atoms/Image'
import { Pressable } from '@/design-system/atoms/Pressable'
import { Typography } from '@/design-system/atoms/Typography'
import { useArrival } from '@/design-system/hooks/useArrival'
import { ContentfulImageFormat, useContentfulImage } from '@/design-system/hooks/useContentfulImage'
import { useSideMargins } from '@/design-system/hooks/useSideMargins'
import { useOpenGameInfo } from '@/features/games/cards/useOpenGameInfo'
import { useTranslation } from '@/i18n/useTranslation'
import { useGetGameV2 } from '@/store/api/games'
import type { GameV2 } from '@/store/operations/games'
import { CARD_ASPECT_RATIO, CARD_PADDING_TABLET_GRIDSIZE } from './gameHighlightLayout'
import { GameHighlightMedia } from './GameHighlightMedia'
import { GameHighlightSectionContentLoader } from './GameHighlightSectionContentLoader'
import { getGameHighlightAssets } from './getGameHighlightAssets'
import { rankingText } from './rankingText'

type GameHighlightSectionProps = { config: GameHighlightSectionFragment; style?: StyleProp<ViewStyle> }

/** One game on a card of its own, with its film. */
export function GameHighlightSection({ config, style }: GameHighlightSectionProps) {
  const gameId = config.game?.id
  const { data: game, isError } = useGetGameV2(gameId && String(gameId))
  if (!gameId || (isError && !game)) return null
  return (
    <View style={style}>
      {game ? <Highlight config={config} game={game} /> : <GameHighlightSectionContentLoader />}
    </View>
  )
}

function Highlight({ config, game }: { config: GameHighlightSectionFragment; game: GameV2 }) {
  const { t } = useTranslation()
  const { width } = useWindowDimensions()
  const sideMargins = useSideMargins()
  const openGameInfo = useOpenGameInfo(game)
  const isTablet = !isPhoneWidth(width)
  const { background, logo, ...media } = getGameHighlightAssets(config, game, isTablet)
  const backgroundUri = useContentfulImage(background, { width })
  const { hasArrived, onLoad } = useArrival(backgroundUri)
  const logoUri = useContentfulImage(logo, { width, format: ContentfulImageFormat.WebP })
  const [lostLogo, setLostLogo] = useState<string>()

  const logoArea = (
    <View style={isTablet ? styles.logoTablet : styles.logoPhone}>
      {logoUri && logoUri !== lostLogo ? (
        <Image
          source={{ uri: logoUri }}
          width={width}
          height={0}
          resizeMode="contain"
          accessibilityLabel={game.name}
          onError={() => setLostLogo(logoUri)}
          style={styles.fill}
        />
      ) : (
        <Typography.Display3 numberOfLines={2} style={[styles.name, hasArrived && rankingText.onPicture]}>
          {game.name}
        </Typography.Display3>
      )}
    </View>
  )
  const button = (
    <Button
      title={t('games.gameHighlightPlayNowButton')}
      onPress={openGameInfo}
      style={[styles.button, isTablet && styles.buttonTablet]}
    />
  )

  return (
    <Pressable
      accessible={false}
      testID="GameHighlightSection"
      onPress={openGameInfo}
      style={[styles.card, sideMargins]}
    >
      <View style={styles.clip}>
        {!!backgroundUri && (
          <Image source={{ uri: backgroundUri }} width={width} height={0} onLoad={onLoad} style={styles.background} />
        )}
        {isTablet ? (
          <View style={styles.row}>
            <View style={styles.information}>
              {logoArea}
              {button}
            </View>
            <GameHighlightMedia {...media} />
          </View>
        ) : (
          <View style={styles.column}>
            {logoArea}
            <GameHighlightMedia {...media} />
            {button}
          </View>
        )}
      </View>
    </Pressable>
  )
}

const styles = StyleSheet.create(({ color, radius, shadows, spacing: { gridSize } }) => ({
  card: {
    marginVertical: gridSize(),
    borderRadius: radius.brand,
    backgroundColor: color.surface.secondary,
    ...shadows.default,
  },
  // The shadow lies outside the card, so only the inner box clips.
  clip: { overflow: 'hidden', borderRadius: radius.brand },
  background: { position: 'absolute', inset: 0, width: '100%', height: '100%' },
  column: {
    aspectRatio: CARD_ASPECT_RATIO,
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: gridSize(2),
    paddingHorizontal: gridSize(2),
    paddingVertical: gridSize(3),
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: gridSize(3),
    padding: gridSize(CARD_PADDING_TABLET_GRIDSIZE),
  },
  information: { flex: 1, alignItems: 'center', gap: gridSize(2) },
  logoPhone: { alignSelf: 'stretch', aspectRatio: 7 / 3, marginHorizontal: gridSize(5) },
  logoTablet: { width: '100%', minHeight: gridSize(8), maxHeight: gridSize(24), maxWidth: gridSize(55) },
  fill: { width: '100%', height: '100%' },
  name: { margin: 'auto', fontWeight: 'bold', textAlign: 'center' },
  button: { width: '100%', minHeight: gridSize(4.5) },
  buttonTablet: { maxWidth: 300 },
}))
