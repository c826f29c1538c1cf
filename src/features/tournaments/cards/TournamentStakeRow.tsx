import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { format } from '@/base/format/format'
import { Stamp } from '@/design-system/atoms/Stamp'
import { Typography } from '@/design-system/atoms/Typography'
import { IconSource } from '@/design-system/icons'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import { isFenrookTournament, isMultiplierTournament, type Tournament } from '../tournamentKind'
import { FenrookStake } from './FenrookStake'

/** What taking part costs: the price of an entry, or the smallest bet that counts. */
export function TournamentStakeRow({ tournament }: { tournament: Tournament }) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  return (
    <View style={styles.row}>
      {isFenrookTournament(tournament) && <FenrookStake tournament={tournament} />}
      {isMultiplierTournament(tournament) && (
        <>
          <Typography.Subtitle2>{t('promo.tournaments.minimumBetLabel')}</Typography.Subtitle2>
          <Stamp type="neutral" icon={IconSource.CoinsFilled} label={format(tournament.minimumBet, appLanguage)} />
        </>
      )}
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: gridSize(0.5) },
}))
