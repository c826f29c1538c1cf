import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Typography } from '@/design-system/atoms/Typography'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import { type GameRankingType, getDuration } from './gameRankings'
import { type RankingGround, rankingText } from './rankingText'

const subtitles = {
  HotGames: 'games.gameRanking.hotGamesSubtitle',
  ColdGames: 'games.gameRanking.coldGamesSubtitle',
  PayoutParadise: 'games.gameRanking.payoutParadiseSubtitle',
} as const

type GameRankingHeaderProps = { type: GameRankingType; title: string; windowMinutes: number; ground: RankingGround }

/** What a ranking is called, what it measures and over which period. */
export function GameRankingHeader({ type, title, windowMinutes, ground }: GameRankingHeaderProps) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const { key, count } = getDuration(windowMinutes, appLanguage)
  return (
    <View>
      <Typography.Display3 role="heading" numberOfLines={1} style={[styles.title, rankingText[ground]]}>
        {title}
      </Typography.Display3>
      <Typography.Subtitle2 numberOfLines={2} style={[styles.subtitle, rankingText[ground]]}>
        {t(subtitles[type], { duration: t(key, { count }) })}
      </Typography.Subtitle2>
    </View>
  )
}

const styles = StyleSheet.create(({ opacity }) => ({
  title: { fontWeight: 'bold' },
  subtitle: { fontWeight: '600', opacity: opacity.default / 100 },
}))
