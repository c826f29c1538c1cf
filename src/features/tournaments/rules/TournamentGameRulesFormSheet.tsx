import { StyleSheet } from 'react-native-unistyles'
import { ReadContent } from '@/common/reads/ReadContent'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { Typography } from '@/design-system/atoms/Typography'
import { Card } from '@/design-system/components/Card'
import { FormSheetScrollView } from '@/design-system/components/FormSheetScrollView'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { isMultiplierTournament } from '../tournamentKind'
import { useTournament } from '../useTournament'
import { RuleRow } from './RuleRow'
import { TournamentHowPointsAreCountedCard } from './TournamentHowPointsAreCountedCard'
import { TournamentHowToPlayCard } from './TournamentHowToPlayCard'
import { TournamentRewardsCard } from './TournamentRewardsCard'
import { TournamentTermsCard } from './TournamentTermsCard'

/** How to take part in a tournament, and what it wins. */
export function TournamentGameRulesFormSheet() {
  const { t } = useTranslation()
  const read = useTournament()
  const termsLink = isMultiplierTournament(read.data) && read.data.contentFilter?.termsAndConditionsLink

  return (
    <FormSheetScrollView contentContainerStyle={styles.content}>
      <Typography.Display3 role="heading" style={styles.title}>
        {t('promo.tournaments.gameRulesFormSheet.title')}
      </Typography.Display3>
      <TournamentHowToPlayCard />
      <ReadContent read={read} loader={<ActivityIndicator />}>
        {tournament => (
          <>
            <TournamentRewardsCard tournament={tournament} />
            <TournamentHowPointsAreCountedCard tournament={tournament} />
          </>
        )}
      </ReadContent>
      <Card enableGutters>
        <Card.Title role="heading">{t('promo.tournaments.gameRulesFormSheet.exceptionsTitle')}</Card.Title>
        <RuleRow
          icon={IconSource.Target}
          title={t('promo.tournaments.gameRulesFormSheet.exceptionsTieTitle')}
          body={t('promo.tournaments.gameRulesFormSheet.exceptionsTieBody')}
        />
      </Card>
      {!!termsLink && <TournamentTermsCard link={termsLink} />}
    </FormSheetScrollView>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  content: { gap: gridSize(2) },
  title: { fontWeight: 'bold' },
}))
