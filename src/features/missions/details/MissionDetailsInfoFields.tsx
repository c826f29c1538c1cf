import { format } from '@/base/format/format'
import { formatNumber } from '@/base/format/number'
import { PromotionDetails } from '@/common/promotions/PromotionDetails'
import { useIsSports } from '@/common/promotions/useIsSports'
import { useOpenEligibleContent } from '@/common/promotions/useOpenEligibleContent'
import { Button } from '@/design-system/atoms/Button'
import { IconSource } from '@/design-system/icons'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import type { BoosterPackMissionEntry, MissionCriterion } from '@/store/booster-pack-client/operations'
import { isGameCriterion, isSingleCriterionWithoutContentYet } from '../missionRules'
import { useMissionRewardTypeLabel } from '../useMissionRewardTypeLabel'

type MissionProps = { mission: BoosterPackMissionEntry }

/** The terms of a mission with one criterion; several have theirs in the rules. */
export function MissionDetailsInfoFields({ mission }: MissionProps) {
  const [criterion, second] = mission.missionCriteria
  return criterion && !second ? <Terms mission={mission} criterion={criterion} /> : null
}

function Terms({ mission, criterion }: MissionProps & { criterion: MissionCriterion }) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const { criteriaType, contentFilterId, contentFilter, minimumMultiplier, minimalBetAmount } = criterion
  const isSports = useIsSports(contentFilter?.contentType)
  const openContent = useOpenEligibleContent(contentFilterId, contentFilter?.contentType)
  const hasContent = isGameCriterion(criteriaType) && !isSingleCriterionWithoutContentYet(mission)
  const twoDigits = { minimumFractionDigits: 2, maximumFractionDigits: 2 }

  return (
    <PromotionDetails
      title={t('profile.promotions.missions.generalInformationTitle')}
      rows={[
        {
          icon: isSports ? IconSource.Football : IconSource.GameController,
          label: t(`profile.promotions.missions.${isSports ? 'eligibleSportsLabel' : 'eligibleGamesLabel'}`),
          value: hasContent && (
            <Button
              mini
              type="secondary"
              title={t(`profile.promotions.missions.${isSports ? 'seeEventsButton' : 'seeGamesButton'}`)}
              onPress={openContent}
            />
          ),
        },
        {
          icon: IconSource.Wallet,
          label: t('profile.promotions.missions.payoutTypeLabel'),
          value: useMissionRewardTypeLabel(mission.rewardType),
        },
        {
          icon: IconSource.XSquare,
          label: t('profile.promotions.missions.minMultiplierLabel'),
          value: typeof minimumMultiplier === 'number' && `x${formatNumber(minimumMultiplier, appLanguage, twoDigits)}`,
        },
        {
          icon: IconSource.Coins,
          label: t('profile.promotions.missions.minBetLabel'),
          value: typeof minimalBetAmount === 'number' && format(minimalBetAmount, appLanguage),
        },
      ]}
    />
  )
}
