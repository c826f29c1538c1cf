import { waitAtMost } from '@/base/time/waitAtMost'
import { navigationRef } from '@/core/links/navigationRef'
import { askForTurn } from '@/core/prompts/usePrompt'
import { rememberLogin } from '@/login/loginEnd'
import { useGetAuthenticatedStartupHook } from '@/store/api/authentication'
import { useGetDepositMoneyHook } from '@/store/api/deposits'
import { canAskForDeposit, DEPOSIT_MONEY_ROUTE } from './getOnboardingFlow'

/** On a slow line an answer takes six seconds. If none comes, what was known before counts. */
const PATIENCE_MS = 10_000

/** Asks for the first deposit, unless it has just been made, here or on another device. */
export function useAskForFirstDeposit() {
  const readStartup = useGetAuthenticatedStartupHook()
  const readOverview = useGetDepositMoneyHook()

  return async function askForFirstDeposit(totalSteps: number) {
    const isSameLogin = rememberLogin()
    // The offers that come after the first steps wait meanwhile.
    const giveWay = askForTurn('onboarding', () => {}, Infinity)
    const reading = Promise.all([readStartup(), readOverview()]).then(answers => canAskForDeposit(...answers))
    const canAsk = await waitAtMost(PATIENCE_MS, reading).catch(() => undefined)
    giveWay()
    if (canAsk === false || !isSameLogin()) return
    askForTurn(
      'onboarding',
      () => isSameLogin() && navigationRef.navigate(DEPOSIT_MONEY_ROUTE, { step: 1, totalSteps }),
    )
  }
}
