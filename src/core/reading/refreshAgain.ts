import { wait } from '@/base/time/wait'
import { rememberLogin } from '@/login/loginEnd'

/** By then the back end's copies know of a change. */
export const LAG_MS = 2000

/** Reads anew at once, and again after each pause, as the change may reach the back end's copies late; nobody waits for that. */
export function refreshAgain(refresh: () => Promise<unknown>, pausesMs: readonly number[] = [LAG_MS]) {
  const isSameLogin = rememberLogin()
  const refreshing = refresh().catch(() => undefined)
  async function goOn() {
    await refreshing
    for (const pause of pausesMs) {
      await wait(pause)
      if (!isSameLogin()) return
      await refresh().catch(() => undefined)
    }
  }
  void goOn()
  return refreshing
}
