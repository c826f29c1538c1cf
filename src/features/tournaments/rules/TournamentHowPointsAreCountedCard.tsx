import { format } from '@/base/format/format'
import { Card } from '@/design-system/components/Card'
import { IconSource } from '@/design-system/icons'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import { isMultiplierTournament, type Tournament } from '../tournamentKind'
import { RuleRow } from './RuleRow'

const GROUP = 'promo.tournaments.gameRulesFormSheet'

export function TournamentHowPointsAreCountedCard({ tournament }: { tournament: Tournament }) {
  const { t } = useTranslation()
  return (
    <Card enableGutters>
      <Card.Title role="heading">{t(`${GROUP}.howPointsTitle`)}</Card.Title>
      {useRules(tournament).map(rule => (
        <RuleRow key={rule.title} {...rule} />
      ))}
    </Card>
  )
}

function useRules(tournament: Tournament) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const points = { icon: IconSource.Fire, title: t(`${GROUP}.howPointsPointsTitle`) }
  const score = { icon: IconSource.Target, title: t(`${GROUP}.howPointsScoreTitle`) }
  const finalScore = { icon: IconSource.Ranking, title: t(`${GROUP}.howPointsFinalScoreTitle`) }

  if (!isMultiplierTournament(tournament))
    return [
      { ...points, body: t(`${GROUP}.howPointsFenrookPointsBody`) },
      { ...score, body: t(`${GROUP}.howPointsFenrookScoreBody`) },
      { ...finalScore, body: t(`${GROUP}.howPointsFenrookFinalScoreBody`) },
      {
        icon: IconSource.HandCoins,
        title: t(`${GROUP}.howPointsFenrookCreditsTitle`),
        body: t(`${GROUP}.howPointsFenrookCreditsBody`),
      },
    ]

  const { numberOfMultipliers: count = 1, minimumMultiplier = 0 } = tournament.settings ?? {}
  const minimumBet = format(tournament.minimumBet, appLanguage)
  return [
    { ...points, body: t(`${GROUP}.howPointsMultiplierPointsBody`, { count }) },
    { ...score, body: t(`${GROUP}.howPointsMultiplierScoreBody`) },
    { ...finalScore, body: t(`${GROUP}.howPointsMultiplierFinalScoreBody`, { minimumMultiplier }) },
    {
      icon: IconSource.HandCoins,
      title: t(`${GROUP}.howPointsMultiplierMinimumBetTitle`),
      body: t(`${GROUP}.howPointsMultiplierMinimumBetBody`, { minimumBet }),
    },
  ]
}
