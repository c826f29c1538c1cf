import { useNavigation } from '@react-navigation/native'
import { PromotionDetails } from '@/common/promotions/PromotionDetails'
import { Button } from '@/design-system/atoms/Button'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import type { PlaythroughBonusEntry } from '@/store/operations/bonuses'
import { getBonusGames } from './playthroughBonusRules'
import type { PlaythroughBonusInformation } from './usePlaythroughBonusInformation'

type PlaythroughBonusDetailsInfoFieldsProps = {
  bonus: PlaythroughBonusEntry
  bonusInformation: PlaythroughBonusInformation
}

/** The terms of a bonus. */
export function PlaythroughBonusDetailsInfoFields({ bonus, bonusInformation }: PlaythroughBonusDetailsInfoFieldsProps) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { amount, maxPayout, playthroughRequirement } = bonusInformation
  // An active bonus has a button of its own that leads there.
  const games = bonus.status === 'Activated' ? undefined : getBonusGames(bonus)

  return (
    <PromotionDetails
      title={t('profile.promotions.playthroughBonus.generalInformationTitle')}
      rows={[
        { icon: IconSource.Coins, label: t('profile.promotions.playthroughBonus.payoutLabel'), value: amount },
        { icon: IconSource.CoinsMax, label: t('profile.promotions.playthroughBonus.maxPayoutLabel'), value: maxPayout },
        {
          icon: IconSource.Scroll,
          label: t('profile.promotions.playthroughBonus.playthroughRequirementLabel'),
          value: playthroughRequirement,
        },
        {
          icon: IconSource.GameController,
          label: t('profile.promotions.playthroughBonus.eligibleGamesLabel'),
          value: games && (
            <Button
              mini
              type="secondary"
              title={t('profile.promotions.playthroughBonus.seeGamesButton')}
              onPress={() => navigation.navigate('EligibleGamesFormSheet', games)}
            />
          ),
        },
      ]}
    />
  )
}
