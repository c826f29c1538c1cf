import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { brand } from '@/brands/brand'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Image } from '@/design-system/atoms/Image'
import { LinearGradient } from '@/design-system/atoms/LinearGradient'
import type { PressableProps } from '@/design-system/atoms/Pressable'
import { Typography } from '@/design-system/atoms/Typography'
import { Card } from '@/design-system/components/Card'
import { useContentfulImage } from '@/design-system/hooks/useContentfulImage'
import { IconSource } from '@/design-system/icons'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { TaggedText } from '@/i18n/TaggedText'
import { findTextKey, useTranslation } from '@/i18n/useTranslation'
import type { WinEntry } from '@/store/operations/general'
import { EpicWinStamp } from './EpicWinStamp'
import {
  formatWinCardAmount,
  formatWinCardStake,
  getImageWidth,
  isHorizontal,
  WIN_CARD_HEIGHT,
  WIN_CARD_IMAGE_SIZE,
} from './winCards'
import { WinTime } from './WinTime'

const WIN_CARD_GRADIENT_ANGLE = 127.21
const WIN_CARD_GRADIENT_LOCATIONS = [0.2857, 0.9447] as const
const WIN_CARD_STAR_WIDTH = 116
const WIN_CARD_STAR_HEIGHT = 128
const WIN_CARD_STAR_RIGHT = 41

type WinCardContentProps = Pick<PressableProps, 'style' | 'tabIndex'> & { win: WinEntry; variant?: string | null }

/** Who has won how much in which game; a press leads to the game, unless that is gone. */
export function WinCardContent({ win, variant, ...rest }: WinCardContentProps) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { appLanguage } = useAppLanguage()
  const { color, onBrandEnd, onHighlightEnd } = useUnistyles().theme
  const { amount = 0, stake = 0, timestamp, username, userInfo, isBigWin } = win
  const { game } = win
  const isMale = userInfo?.isMale ?? undefined
  const province = findTextKey('common.province', userInfo?.province)

  const width = getImageWidth(variant)
  const picture = game?.imagesV2?.[isHorizontal(variant) ? 'thumbnailLandscape' : 'thumbnailSquare']
  const uri = useContentfulImage(picture?.imageSourcePath, { width, height: WIN_CARD_IMAGE_SIZE })

  const ink = isBigWin ? color.text.primary : color.text.action['on-active']
  const paleInk = isBigWin ? color.text.secondary : ink
  const farInk = isBigWin ? onHighlightEnd : onBrandEnd

  return (
    <Card
      {...rest}
      onPress={game ? () => navigation.navigate('GameInfoFormSheet', { game }) : undefined}
      contentContainerStyle={styles.row}
    >
      <LinearGradient
        type={isBigWin ? 'highlight' : 'brand'}
        angle={WIN_CARD_GRADIENT_ANGLE}
        locations={WIN_CARD_GRADIENT_LOCATIONS}
      />
      {brand.hasWinStar && (
        <IconSvg
          source={IconSource.Velmora}
          color={color.surface['overlay-clear']}
          width={WIN_CARD_STAR_WIDTH}
          height={WIN_CARD_STAR_HEIGHT}
          style={styles.star}
        />
      )}
      <Image
        source={{ uri }}
        thumbHash={picture?.thumbHash}
        accessibilityLabel={game?.name}
        width={(width / WIN_CARD_IMAGE_SIZE) * WIN_CARD_HEIGHT}
        height={WIN_CARD_HEIGHT}
        style={styles.picture}
      />
      <View style={styles.texts}>
        <Typography.Display4 numberOfLines={1} style={[styles.bold, { color: ink }]}>
          {formatWinCardAmount(amount, appLanguage)}
        </Typography.Display4>
        <View style={styles.line}>
          {isMale !== undefined && (
            <IconSvg
              source={isMale ? IconSource.GenderMale : IconSource.GenderFemale}
              size={16}
              color={isBigWin ? color.icon.primary : color.icon.action['on-active']}
            />
          )}
          <Typography.Subtitle1 numberOfLines={1} style={[styles.name, { color: ink }]}>
            {username}
          </Typography.Subtitle1>
          {province && (
            <Typography.Subtitle2 numberOfLines={1} style={[styles.region, { color: farInk }]}>
              {t(province)}
            </Typography.Subtitle2>
          )}
        </View>
        <View style={[styles.line, styles.lastLine]}>
          <Typography.Subtitle2 numberOfLines={1} style={{ color: paleInk }}>
            <TaggedText
              textKey="games.wins.stake"
              values={{ amount: formatWinCardStake(stake, appLanguage) }}
              tags={{
                bold: text => <Typography.Subtitle2 style={[styles.bold, { color: ink }]}>{text}</Typography.Subtitle2>,
              }}
            />
          </Typography.Subtitle2>
          <WinTime timestamp={timestamp} style={[styles.time, { color: farInk }]} />
        </View>
      </View>
      {isBigWin && <EpicWinStamp />}
    </Card>
  )
}

const styles = StyleSheet.create(({ color, radius, spacing: { gridSize } }) => ({
  row: { flexDirection: 'row', height: WIN_CARD_HEIGHT },
  star: { position: 'absolute', top: 2, right: WIN_CARD_STAR_RIGHT },
  picture: { borderRadius: radius.thumbnail, backgroundColor: color.surface.tertiary },
  texts: { flex: 1, justifyContent: 'center', gap: gridSize(0.5), paddingHorizontal: gridSize(1.5) },
  line: { flexDirection: 'row', alignItems: 'center', gap: gridSize(0.5) },
  // On a narrow phone some languages need another line for the time.
  lastLine: { flexWrap: 'wrap', rowGap: 0 },
  bold: { fontWeight: 'bold' },
  // Where there is no room for both, the region is cut before the name.
  name: { maxWidth: '80%' },
  region: { flex: 1, textAlign: 'right' },
  time: { flexGrow: 1, fontWeight: 'bold', textAlign: 'right' },
}))
