import { useFocusEffect } from '@react-navigation/native'
import { useQueryClient } from '@tanstack/react-query'
import { useCallback } from 'react'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useParams } from '@/core/screens/useParams'
import { BoosterPackModal } from '@/features/booster-packs/BoosterPackModal'
import { refreshMissions } from '../refreshMissions'

/** Reveals the prize of a mission: opens its pack, or shows what an opened one held. */
export function MissionRewardModal() {
  const { renderMode, resultIndex, redirectUrl, ...pack } = useParams('MissionReward')
  const { close } = useOwnScreen()
  const client = useQueryClient()

  // Wherever the player goes on from here, the mission has changed.
  useFocusEffect(useCallback(() => () => void refreshMissions(client), [client]))

  return (
    <BoosterPackModal
      riveProps={{ ...pack, allowedToPlay: true, initialResultIndex: resultIndex, initialRedirectUrl: redirectUrl }}
      renderMode={renderMode}
      dismiss={close}
    />
  )
}
