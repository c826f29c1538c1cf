import { useEffect, useSyncExternalStore } from 'react'
import { brand } from '@/brands/brand'
import { useLimits } from '@/common/limits/useLimits'
import { useAuthenticatedStartup } from '@/core/account/useAuthenticatedStartup'
import { useBalance } from '@/core/account/useBalance'
import { getNow } from '@/core/base/time/clock'
import { navigationRef } from '@/core/links/navigationRef'
import { useLimitOverviewStore } from '@/core/preferences/useLimitOverviewStore'
import { useLowBalancePromptStore } from '@/core/preferences/useLowBalancePromptStore'
import { getOffers, useOffers } from '@/core/prompts/useOffers'
import { canOpenNow, usePrompt } from '@/core/prompts/usePrompt'
import { LAG_MS } from '@/core/reading/refreshAgain'
import { holdLogin } from '@/core/session/login'
import { useAuthStore } from '@/core/session/useAuthStore'
import { useConfigurationSettings } from '@/core/settings/useConfigurationSettings'
import { PENDING_PARAMS } from '@/features/withdrawal/methods/useGetPendingWithdrawals'
import { useGetUserLimitOverviewHook } from '@/store/api/account'
import { useGetDepositMoneyHook } from '@/store/api/deposits'
import { useGetPendingWithdrawalsHook } from '@/store/api/withdrawals'
import { isLimitUsedUp } from '../amount/depositRules'
import { getLowBalanceStep } from './getLowBalanceStep'

/** For so long a withdrawal counts as the reason for a low balance. */
const WITHDRAWN_MS = 3_600_000

/**
 * After play the first answer may be older than the last win, so the offer waits for the second. The delay also gives more
 * important prompts time to ask for their turn.
 */
const DELAY_MS = LAG_MS + 1000

const subscribe = (onChange: () => void) => navigationRef.addListener('state', onChange)
/** Whether the sportsbook is in front. Its page tells there what has become of a bet. */
const isBetting = () => navigationRef.current?.getCurrentRoute()?.name === 'Altenar'

/** Whether the offer has lost its reason: there is money again, or a limit is used up. */
export function useIsOfferOver() {
  const threshold = useConfigurationSettings()?.lowBalanceNotificationThreshold ?? Infinity
  const balance = useBalance().data?.grandTotal ?? 0
  const { data: limits } = useLimits()
  return isLimitUsedUp(limits) || balance > threshold
}

/** Offers a deposit once when the player's money runs low. */
export function useLowBalanceDepositPrompt() {
  const enabled = useAuthStore(state => state.auth.isLoggedIn)
  const threshold = useConfigurationSettings()?.lowBalanceNotificationThreshold
  const startup = useAuthenticatedStartup({ enabled })
  const id = startup?.userId?.toString() ?? ''
  const { data } = useBalance()
  const step = getLowBalanceStep({
    threshold,
    balance: data?.grandTotal,
    hasBeenAbove: useLowBalancePromptStore(state => !!state.hasBeenAboveThresholdByUserId[id]),
    hasSeen: useLowBalancePromptStore(state => !!state.hasSeenByUserId[id]),
  })

  const isAbove = enabled && !!id && step === 'markAbove'
  useEffect(() => {
    if (!isAbove) return
    const { markBeenAboveThreshold, clearSeen } = useLowBalancePromptStore.getState()
    markBeenAboveThreshold(id)
    clearSeen(id)
  }, [isAbove, id])

  const readLimits = useGetUserLimitOverviewHook()
  const readWithdrawals = useGetPendingWithdrawalsHook()
  const readOverview = useGetDepositMoneyHook()
  async function offer() {
    const isSameLogin = holdLogin()
    // All may just have changed.
    const [limits, withdrawals, overview] = await Promise.all([
      readLimits(),
      readWithdrawals(PENDING_PARAMS),
      readOverview(),
    ]).catch(() => [])
    if (!limits || isLimitUsedUp(limits) || !isSameLogin() || !canOpenNow('lowBalance')) return
    if (!getOffers(startup ?? {}, overview).deposits) return
    useLowBalancePromptStore.getState().markSeen(id)
    // The balance may be low because the player wanted the money out.
    const since = getNow() - WITHDRAWN_MS
    if (withdrawals?.data?.some(({ timestamp }) => timestamp * 1000 > since)) return
    navigationRef.navigate('LowBalanceDepositFormSheet')
  }
  // A link may have led past the lobby, which shows the limits after a login.
  const hasSeenLimits = useLimitOverviewStore(state => !!state.lastShownContext) || !brand.hasLimitOverview
  const isAllowed = useOffers(step === 'prompt')?.deposits
  const isInSportsbook = useSyncExternalStore(subscribe, isBetting)
  usePrompt('lowBalance', isAllowed && hasSeenLimits && !isInSportsbook && step === 'prompt' && id, offer, DELAY_MS)
}
