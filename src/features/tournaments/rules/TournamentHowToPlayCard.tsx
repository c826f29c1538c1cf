import { ETournamentType } from '@/base/enums'
import { useParams } from '@/core/screens/useParams'
import { Card } from '@/design-system/components/Card'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { RuleRow } from './RuleRow'

const GROUP = 'promo.tournaments.gameRulesFormSheet'

const steps = {
  Multiplier: ['howToPlayMultiplierRegister', 'howToPlayMultiplierReach', 'howToPlayMultiplierWin'],
  Fenrook: ['howToPlayFenrookBuyIn', 'howToPlayFenrookPlay', 'howToPlayFenrookWin', 'howToPlayFenrookRebuy'],
} as const satisfies Record<ETournamentType, readonly string[]>

const numbers = [
  IconSource.NumberCircleOne,
  IconSource.NumberCircleTwo,
  IconSource.NumberCircleThree,
  IconSource.NumberCircleFour,
]

/** The steps of taking part. The route tells the kind, so they stand there before the tournament has been read. */
export function TournamentHowToPlayCard() {
  const { t } = useTranslation()
  const { type } = useParams('TournamentGameRulesFormSheet')
  const ownSteps = steps[type]

  return (
    <Card enableGutters>
      <Card.Title role="heading">{t(`${GROUP}.howToPlayTitle`)}</Card.Title>
      {ownSteps.map((step, index) => (
        <RuleRow
          key={step}
          icon={numbers[index]!}
          title={t(`${GROUP}.${step}Title`)}
          body={t(`${GROUP}.${step}Body`)}
          hasNext={index < ownSteps.length - 1}
        />
      ))}
    </Card>
  )
}
