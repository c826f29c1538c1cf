import { useState } from 'react'

/** A refresh that the player asked for; the same reads refetching by themselves don't count as busy. */
export function useRefreshByUser(refetch: () => Promise<unknown>) {
  const [running, setRunning] = useState(0)

  async function refetchByUser() {
    setRunning(count => count + 1)
    await refetch().catch(() => {})
    setRunning(count => count - 1)
  }
  return { isRefetchingByUser: running > 0, refetchByUser }
}
