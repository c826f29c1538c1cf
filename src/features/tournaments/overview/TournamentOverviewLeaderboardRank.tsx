import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { formatNumber } from '@/base/format/number'
import { Image } from '@/design-system/atoms/Image'
import { Typography } from '@/design-system/atoms/Typography'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import type { MultiplierTournamentV2 } from '@/store/operations/multiplier-tournaments'
import { getTournamentRankingPrize } from '../getTournamentRankingPrize'

const TROPHY_SIZE = 48

type TournamentOverviewLeaderboardRankProps = {
  player: NonNullable<MultiplierTournamentV2['topPlayers']>[number]
  /** The address of a picture. */
  trophy?: string
}

export function TournamentOverviewLeaderboardRank({ player, trophy }: TournamentOverviewLeaderboardRankProps) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const score = formatNumber(player.score ?? 0, appLanguage)
  return (
    <View style={styles.tile}>
      {trophy && <Image source={{ uri: trophy }} width={TROPHY_SIZE} height={TROPHY_SIZE} />}
      <View style={styles.texts}>
        <Typography.Display6 style={styles.prize}>
          {getTournamentRankingPrize(player, true, appLanguage)}
        </Typography.Display6>
        <Typography.Subtitle2 numberOfLines={1}>{player.username}</Typography.Subtitle2>
        <Typography.Subtitle2 type="secondary" numberOfLines={1}>
          {t('promo.tournaments.leaderboardPoints', { score })}
        </Typography.Subtitle2>
      </View>
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  tile: { flexDirection: 'row', alignItems: 'center', gap: gridSize(), width: 210 },
  texts: { flex: 1 },
  prize: { fontWeight: 'bold' },
}))
