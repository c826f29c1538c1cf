import { clamp } from '@/base/format/number'
import type { MissionCriterion } from '@/store/booster-pack-client/operations'

/** The top of every percentage here. */
export const MAX_PERCENTAGE = 100

type Targets = MissionCriterion['targetValues']

/** The back end writes most numbers as text. */
const toNumbers = (values: Targets = []) => values.map(Number)

/** Multiplies first: 29 of 100 would else become 28.999… and round down to 28. Nothing of nothing is 0. */
const toPercentage = (part: number, whole: number) =>
  clamp(Math.floor((part * MAX_PERCENTAGE) / whole), 0, MAX_PERCENTAGE) || 0

/** How far the tier under way has come. Targets are counted from the start, so each tier begins at the one before. */
export function calculateMissionProgressPercentage(currentValue: number, targetValues: Targets, tier: number) {
  const targets = toNumbers(targetValues)
  const goal = targets.at(-1)
  if (goal !== undefined && currentValue >= goal) return MAX_PERCENTAGE
  const end = targets[tier]
  if (end === undefined) return 0
  const start = targets[tier - 1] ?? 0
  return toPercentage(currentValue - start, end - start)
}

export const isCriterionCompleted = ({ criteriaTier = 0, targetValues = [] }: MissionCriterion) =>
  targetValues.length > 0 && criteriaTier >= targetValues.length

export const calculateCompletedCriteriaPercentage = (criteria: readonly MissionCriterion[]) =>
  toPercentage(criteria.filter(isCriterionCompleted).length, criteria.length)

/** Where the tiers end on a bar that ends with the last one, from 0 to 1. */
export function calculateCriteriaTierStops(targetValues?: Targets) {
  const targets = toNumbers(targetValues)
  const goal = targets.at(-1)
  return goal && Number.isFinite(goal) ? targets.map(target => clamp(target / goal)) : []
}

/** How much of that bar is filled. */
export function calculateCriteriaOverallProgress(currentValue: number, targetValues?: Targets) {
  const goal = toNumbers(targetValues).at(-1)
  return goal && Number.isFinite(goal) ? clamp(currentValue / goal) : 0
}

/** A single criterion with several tiers shows those; any other mission shows a percentage. */
export function getMissionProgress(criteria: readonly MissionCriterion[]) {
  const [{ targetValues = [], criteriaTier: completed = 0, currentValue = 0 } = {} as Partial<MissionCriterion>] =
    criteria
  const current = Number(currentValue)
  if (criteria.length === 1 && targetValues.length > 1) {
    return {
      tiers: { completed, total: targetValues.length },
      progress: calculateCriteriaOverallProgress(current, targetValues),
      stops: calculateCriteriaTierStops(targetValues),
    }
  }
  const percentage =
    criteria.length === 1
      ? calculateMissionProgressPercentage(current, targetValues, completed)
      : calculateCompletedCriteriaPercentage(criteria)
  return { percentage, progress: percentage / MAX_PERCENTAGE }
}
