import { clamp } from '@/base/format/number'
import { getRankIndex } from '@/common/loyalty/loyaltyRanks'
import type { BoosterPackMissionEntry, MissionCriterion } from '@/store/booster-pack-client/operations'
import { MAX_PERCENTAGE } from '../missionProgress'
import { isTakingPart } from '../missionRules'

/** The names that the app shares with the data-bound animations. */
export const MissionViewModel = {
  /** Its default view model is the main one. */
  Artboard: 'parentArtboard',
  StateMachine: 'StateMachine',
  Criteria: 'criteria',
  CriteriaViewModel: 'Criteria',
  Tiers: 'tiers',
  TierViewModel: 'Tier',
  Enroll: 'enroll',
  Claim: 'claim',
  Redirect: 'redirect',
  Play: 'play',
  OpenLoyaltyShop: 'openLoyaltyShop',
  ServerResponded: 'serverResponded',
} as const

const toNumber = (value?: string | number) => Number(value) || 0

/** Each tier counts from the very start, not from the one before. */
function getTierValues(currentValue: number, targetValue: number) {
  const progress = targetValue && Number.isFinite(targetValue) ? clamp(currentValue / targetValue) * MAX_PERCENTAGE : 0
  return { currentValue, targetValue, progress }
}

function getCriterionValues(criterion: MissionCriterion, claimedOrdinals: readonly number[]) {
  const { status, enrolled = false, allowedToClaim = false, claimed = false, isBlocked = false } = criterion
  const isClaimedHere = claimedOrdinals.includes(criterion.ordinal)
  return {
    ...(criterion.loyaltyRank && { rankIndex: getRankIndex(criterion.loyaltyRank) }),
    status: status === 'Active' || status === 'Expired' ? status : 'Scheduled',
    isEnrolled: enrolled,
    canClaim: allowedToClaim && !isClaimedHere,
    isClaimed: claimed || isClaimedHere,
    isBlocked,
  }
}

/**
 * What a data-bound animation is told of a mission, its criteria and their tiers. Criteria that the player has just
 * claimed count as such before the back end says so.
 */
export function getMissionRiveValues(mission: BoosterPackMissionEntry, claimedOrdinals: readonly number[]) {
  const { missionCriteria, tierCompletionRatio, allowedToClaim = false } = mission
  const completion = tierCompletionRatio.find(({ tier }) => tier === 1) ?? tierCompletionRatio[0]
  return {
    main: {
      rankIndex: getRankIndex(mission.rank),
      isEnrolled: isTakingPart(mission),
      canClaim: allowedToClaim,
      progress: Math.min((completion?.ratio ?? 0) * MAX_PERCENTAGE, MAX_PERCENTAGE),
      focusIndex: Math.max(
        missionCriteria.findIndex(({ status }) => status === 'Active'),
        0,
      ),
    },
    criteria: missionCriteria.map(criterion => ({
      values: getCriterionValues(criterion, claimedOrdinals),
      tiers: (criterion.targetValues ?? []).map(target =>
        getTierValues(toNumber(criterion.currentValue), toNumber(target)),
      ),
    })),
  }
}
