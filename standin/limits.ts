import type { UserLimitOverview } from '@/store/operations/account'
import type {
  ExceedRequest,
  SpecialLimitPermission,
  UserLimitV2,
  UserLimitV2UpdateRequest,
  UserLimitV2UpdateRequestBody,
  UserLimitV2UpdateResult,
} from '@/store/operations/deposit-limits'
import type { UserPlayingBreak } from '@/store/operations/playing-break'
import type { ERegulator, ETxType, EUserLimitV2Period, EUserLimitV2PermissionsErrorType } from '../src/base/enums'
import type { Player } from './players'

const DAY = 86_400
const COOLDOWN_SECONDS = 3 * DAY
const now = () => Math.floor(Date.now() / 1000)

type LimitName = keyof UserLimitOverview
export type LimitKind = 'DepositLimit' | 'NetDepositLimit' | 'LoginSessionLimit' | 'BalanceLimit'

/** The deposit limits that players may have without further checks; missing if the licence has no such rule. */
export const usualDepositLimits: { [Regulator in ERegulator]?: { [Period in EUserLimitV2Period]?: number } } = {
  BGC: { Weekly: 200 },
  DGOJ: { Daily: 600, Weekly: 1500, Monthly: 3000 },
}

/** Why a change is not in force yet. */
type WaitingState =
  | 'AwaitingCooldownPeriodUpdateRequest'
  | 'AwaitingCooldownPeriodCancelRequest'
  | 'AwaitingResponsibleGamingTestResponse'
  | 'AwaitingApprovalFromNationalBank'
type LimitChange = Omit<UserLimitV2UpdateRequest, 'detailedRequestState' | 'requestState'> & {
  limit: LimitName
  state: WaitingState | 'Approved' | 'Declined' | 'Expired'
  /** When the change comes into force; missing while somebody else still has to decide about it. */
  startsAt?: number
}

/** How each limit came about: set higher at first, then lowered, and once refused in between. */
function createHistory(limits: Partial<UserLimitOverview>) {
  const changes = Object.entries(limits).flatMap(([name, entry], index) => {
    const value = entry?.limitValue
    if (!value) return []
    const request = (daysAgo: number, factor: number, state: LimitChange['state']) => ({
      limit: name as LimitName,
      requestType: 'Update' as const,
      period: (['Daily', 'Weekly', 'Monthly'] as const).find(period => name.includes(period)),
      value: value * factor,
      created: now() - Math.round((daysAgo + index * 1.37) * DAY),
      state,
    })
    return [request(9, 1, 'Approved'), request(48, 3, 'Declined'), request(130, 2, 'Approved')]
  })
  return changes
    .toSorted((a, b) => b.created - a.created)
    .map((change, index): LimitChange => ({ ...change, id: 9000 - index }))
}

/** What is known of a player's limits beside the limits themselves, which are `player.limits`. */
export const createLimitsState = (limits: Partial<UserLimitOverview> = {}) => ({
  /** Newest first. */
  changes: createHistory(limits),
  /** Whether the player may ask for more than the usual deposit limits at all. */
  specialLimits: { allowed: true } as SpecialLimitPermission,
  /** What the Belgian national bank was asked. */
  exceedRequest: undefined as ExceedRequest | undefined,
  playingBreak: undefined as UserPlayingBreak | undefined,
})

const nameOf = (kind: LimitKind, period?: EUserLimitV2Period) => `current${period ?? ''}${kind}` as LimitName

const isWaiting = (change: LimitChange): change is LimitChange & { state: WaitingState } =>
  change.state.startsWith('Awaiting')

const findWaiting = ({ limitsState }: Player, limit: LimitName) =>
  limitsState.changes.filter(isWaiting).find(change => change.limit === limit)

/** The limit in force with its pending change. */
export function getLimit(player: Player, kind: LimitKind, period?: EUserLimitV2Period): UserLimitV2 {
  const limit = nameOf(kind, period)
  const value = player.limits[limit]?.limitValue ?? undefined
  const currentValue = player.limits[limit]?.currentValue ?? 0
  const change = findWaiting(player, limit)
  return {
    period,
    value,
    currentValue,
    currentLimit: {
      value,
      currentValue,
      period,
      allowedToCancel: !!value && !change,
      detailedStatus: change?.state ?? 'Active',
      enhancedStatusDetails: change && {
        currentLimitEstimatedEndDate: change.startsAt,
        currentLimitDetailedStatus: change.state,
      },
    },
    upcomingLimit: change && {
      updateRequestId: change.id,
      requestType: change.requestType,
      value: change.value,
      estimatedStartDate: change.startsAt,
    },
    canUpdateToSpecialLimit: { allowed: true },
  }
}

function findFault(player: Player, limit: LimitName, { updateRequestType, value = 0 }: UserLimitV2UpdateRequestBody) {
  const current = player.limits[limit]?.limitValue
  if (updateRequestType === 'Cancel') return current ? undefined : 'NoLimitToCancel'
  if (!(value > 0)) return 'InvalidLimitValue'
  // While a change is waiting, asking for the limit in force takes it back.
  if (value === (findWaiting(player, limit) ?? { value: current }).value) return 'NoChange'
  if (limit === 'currentBalanceLimit' && value < player.balance.grandTotal) return 'BalanceLimitUnderBalance'
}

const periodDays = { Daily: 1, Weekly: 7, Monthly: 30 }

/** How much of a new limit is used: the balance, or the deposits of its period, less withdrawals for a net limit. */
function getUsed({ balance, history }: Player, kind: LimitKind, period: EUserLimitV2Period = 'Daily') {
  if (kind === 'BalanceLimit') return balance.grandTotal
  const counted: ETxType[] =
    kind === 'DepositLimit' ? ['Deposit'] : kind === 'NetDepositLimit' ? ['Deposit', 'Withdrawal'] : []
  const since = now() - periodDays[period] * DAY
  return history.movements
    .filter(({ type, timestamp }) => counted.includes(type) && timestamp >= since)
    .reduce((sum, movement) => sum + movement.balance, 0)
}

/**
 * A lower limit holds at once, and so does a first one up to `highestFirst`; a higher one, or none, only after a while or
 * once `raise` is done.
 */
export function changeLimit(
  player: Player,
  kind: LimitKind,
  body: UserLimitV2UpdateRequestBody,
  raise: WaitingState = 'AwaitingCooldownPeriodUpdateRequest',
  highestFirst = Infinity,
): UserLimitV2UpdateResult {
  const { period, updateRequestType, value } = body
  const limit = nameOf(kind, period)
  const errorType: EUserLimitV2PermissionsErrorType | undefined = findFault(player, limit, body)
  if (errorType) return { period, permissionsError: { errorType } }

  const used = player.limits[limit]?.currentValue ?? getUsed(player, kind, period)
  const isStricter = value !== undefined && value <= (player.limits[limit]?.limitValue ?? highestFirst)
  const waiting = updateRequestType === 'Cancel' ? 'AwaitingCooldownPeriodCancelRequest' : raise
  const state = isStricter ? 'Approved' : waiting
  const startsAt = state.startsWith('AwaitingCooldown') ? now() + COOLDOWN_SECONDS : undefined
  const replaced = findWaiting(player, limit)
  if (replaced) Object.assign(replaced, { state: 'Expired' })
  if (isStricter) player.limits[limit] = { limitValue: value, currentValue: used }

  const { changes } = player.limitsState
  const id = 9001 + changes.length
  changes.unshift({ id, limit, requestType: updateRequestType, period, value, created: now(), state, startsAt })
  return { period, depositLimitUpdateRequest: { id, detailedRequestState: state, expectedStartDate: startsAt } }
}

export const listChanges = ({ limitsState }: Player, kind: LimitKind): UserLimitV2UpdateRequest[] =>
  limitsState.changes
    .filter(({ limit, period }) => limit === nameOf(kind, period))
    .map(({ limit, state, startsAt, ...change }) => ({
      ...change,
      detailedRequestState: state,
      requestState: state === 'Approved' || state === 'Declined' || state === 'Expired' ? state : 'Queued',
    }))

/** Money that came in counts against every limit on deposits. */
export function countDeposit({ limits }: Player, amount: number) {
  for (const [name, entry] of Object.entries(limits)) {
    if (entry && name.endsWith('DepositLimit')) entry.currentValue = (entry.currentValue ?? 0) + amount
  }
}
