import type {
  EDetailedUserLimitV2UpdateRequestState,
  EUserLimitV2Period,
  EUserLimitV2PermissionsErrorType,
} from '@/base/enums'
import type { StatusVariant } from '@/design-system/StatusVariant'
import { findTextKey } from '@/i18n/useTranslation'
import { getLimitUpdateRequestType } from '@/store/helpers/getLimitUpdateRequestType'
import type { UserLimitV2UpdateRequestBody, UserLimitV2UpdateResult } from '@/store/operations/deposit-limits'

type ErrorType = EUserLimitV2PermissionsErrorType
type State = EDetailedUserLimitV2UpdateRequestState

const titles = {
  Approved: 'activeNow',
  AwaitingCooldownPeriodUpdateRequest: 'awaitingCooldown',
  AwaitingCooldownPeriodCancelRequest: 'cancelledSoon',
  AwaitingApprovalFromBGC: 'awaitingRegulator',
  AwaitingApprovalFromNationalBank: 'awaitingApproval',
  QueuedForManualApproval: 'awaitingManualApproval',
  AwaitingManualApprovalResponsibleGamingTest: 'awaitingManualApprovalTest',
  AwaitingResponsibleGamingContactMoment: 'awaitingSupportContact',
  AwaitingFinancialVerificationApproval: 'awaitingFinancialVerification',
  AwaitingSolvencyVerificationDocuments: 'awaitingVerification',
  PGSIRequiredByPlayingBehavior: 'pgsiRequired',
  PGSIRequiredByAge: 'pgsiRequired',
  AwaitingResponsibleGamingTestResponse: 'testRequired',
  ThirtyDaysCooldownByPlayingBehavior: 'cannotChangeYet',
  Declined: 'notActivated',
  Expired: 'notActivated',
  QueuedUnknownReason: 'notActivated',
  DeclinedByManualApproval: 'notActivated',
  DeclinedByBGC: 'declinedByRegulator',
  DeclinedResponsibleGamingTest: 'requestDeclined',
  QueuedCanExceedResponseUnknown: 'somethingWentWrong',

  NoChange: 'notChanged',
  JointLimitUpdateRequestRejected: 'notChanged',
  AwaitingUpdateCooldownPeriod: 'cannotChangeYet',
  AwaitingDeclineCooldownPeriod: 'cannotChangeYet',
  AwaitingResponsibleGamingTestResponseCooldownPeriod: 'cannotChangeYet',
  UserNotVerified: 'verifyIdentity',
  DeclarationNeeded: 'verificationRequired',
  FinancialVerificationRequired: 'verificationRequired',
  SpecialLimitUpdateRequestAlreadyQueued: 'alreadyProcessing',
  InvalidModelState: 'notActivated',
  InvalidUserId: 'notActivated',
  InvalidLimitValue: 'notActivated',
  NoLimitToCancel: 'notActivated',
  PeriodNotEnabled: 'notActivated',
  LimitTypeNotEnabled: 'notActivated',
  ReferenceNotFound: 'notActivated',
  BalanceLimitUnderBalance: 'notActivated',
  MultiLimitUpdateNotEnabled: 'notActivated',
} as const satisfies Record<State | ErrorType, string>

/** Refusals that the player can wait out or clear away. */
const warnings: readonly ErrorType[] = [
  'JointLimitUpdateRequestRejected',
  'AwaitingUpdateCooldownPeriod',
  'AwaitingDeclineCooldownPeriod',
  'AwaitingResponsibleGamingTestResponseCooldownPeriod',
  'UserNotVerified',
  'DeclarationNeeded',
  'FinancialVerificationRequired',
  'SpecialLimitUpdateRequestAlreadyQueued',
]

// If a result contains a refusal, only the refusal decides about its title and variant.

/** Names the title of a result; nothing for outcomes that the app doesn't know yet. */
export function getLimitUpdateResultTitle(errorType?: ErrorType, state?: State) {
  const outcome = errorType ?? state
  return outcome ? (titles[outcome] as (typeof titles)[typeof outcome] | undefined) : 'notActivated'
}

export function getLimitUpdateResultVariant(errorType?: ErrorType, state?: State): StatusVariant {
  if (errorType) return warnings.includes(errorType) ? 'warning' : 'error'
  return getLimitUpdateRequestType(state) ?? 'error'
}

/** Whether there is a text for several periods at once. */
export const hasDescriptionWithoutPeriod = (state: State) =>
  !!findTextKey('profile.responsibleGaming.depositLimits.multiLimit.requestStatus.description', state)

export type UserLimitV2UpdateResultGroup = {
  periods: EUserLimitV2Period[]
  result: Omit<UserLimitV2UpdateResult, 'period'>
}

/** One entry for all periods with the same outcome, in the order of the answer. */
export function groupIdenticalResults(results: readonly UserLimitV2UpdateResult[]) {
  const groups = new Map<string, UserLimitV2UpdateResultGroup>()
  for (const { period, ...result } of results) {
    const outcome =
      result.permissionsError?.errorType ?? result.depositLimitUpdateRequest?.detailedRequestState ?? 'unknown'
    const group = groups.get(outcome) ?? { periods: [], result }
    if (period) group.periods.push(period)
    groups.set(outcome, group)
  }
  return [...groups.values()]
}

/** Requests for the periods for which the player has entered an amount. */
export const buildDepositLimitBatch = (
  values: Partial<Record<EUserLimitV2Period, number>>,
  periods: readonly EUserLimitV2Period[],
): UserLimitV2UpdateRequestBody[] =>
  periods.flatMap(period => {
    const value = values[period]
    return typeof value === 'number' && !Number.isNaN(value) ? [{ period, updateRequestType: 'Update', value }] : []
  })
