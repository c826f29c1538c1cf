import type { EActionSubType } from '@/base/enums'
import type { ActionBundleAction } from '@/store/operations/action-bundles'

/** Width over height of the pictures of bundles and their rewards. */
export const BANNER_ASPECT_RATIO = 311 / 113

/** Actions of the back end that are no rewards to choose from. */
const unsupported: readonly EActionSubType[] = [
  'AwardAvailablePromotion',
  'AwardClaimablePromotion',
  'AwardContestQuestionEntry',
  'SendPlainCampaignMail',
  'TrustpilotReviewEmail',
]

/** The rewards that the app can show, without the kinds that it can't show. */
export const getSupportedActions = (actions: readonly ActionBundleAction[]) =>
  actions.flatMap(action => {
    if (!action.actionSubTypes?.length) return action
    const actionSubTypes = action.actionSubTypes.filter(subType => !unsupported.includes(subType))
    return actionSubTypes.length ? { ...action, actionSubTypes } : []
  })

/** What is picked after a press on a reward; nothing when no more may be picked. */
export function getPickedIds(pickedIds: readonly number[], id: number, max: number) {
  if (pickedIds.includes(id)) return pickedIds.filter(each => each !== id)
  if (max <= 1) return [id]
  return pickedIds.length < max ? [...pickedIds, id] : undefined
}
