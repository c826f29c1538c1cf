import { useNow } from '@/base/time/useNow'
import { useConfigurationSettings } from '@/core/settings/useConfigurationSettings'

export function getBalanceLimitBlocking(startsAtSeconds: number | null | undefined, now: number) {
  const isEnabled = startsAtSeconds != null && now >= startsAtSeconds * 1000
  return {
    balanceLimitBlockingPlayStartsAt: startsAtSeconds ?? null,
    isBalanceLimitBlockingPlayUpcoming: startsAtSeconds != null && !isEnabled,
    isBalanceLimitBlockingPlayEnabled: isEnabled,
  }
}

/** Whether a balance above the balance limit keeps the player from playing, now or from a later day on. */
export function useBalanceLimitBlocksPlay() {
  const now = useNow(60_000)
  return getBalanceLimitBlocking(useConfigurationSettings()?.regulatorSettings.balanceLimitBlocksPlayFrom, now)
}
