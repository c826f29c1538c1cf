import { useEffect, useEffectEvent } from 'react'
import { createLogger } from '@/core/base/createLogger'
import { config } from '@/platform/config'
import { viaOrigin } from '@/platform/outside'
import { createPusher } from '@/platform/pusher'
import { getFusionUrl } from './getFusionUrl'
import type { FasttrackConfig, FasttrackLoginResponse } from './records'

const logger = createLogger('🌈 Fasttrack')

type Login = { configuration?: FasttrackConfig; auth?: FasttrackLoginResponse }

/** Passes on what the service sends to the player while the login lasts, and tells when a lost connection is back. */
export function useLiveChannel(
  { configuration, auth }: Login,
  onEvent: (data: unknown) => void,
  onReconnect: () => unknown,
) {
  const { pusherKey, pusherRegion: cluster = '' } = configuration ?? {}
  const root = getFusionUrl(configuration?.fusionUrl)
  const token = auth?.Data?.Authentication?.AuthToken
  const userId = auth?.Data?.User?.UserId
  const receive = useEffectEvent(onEvent)
  const catchUp = useEffectEvent(onReconnect)

  useEffect(() => {
    if (!pusherKey || !root || !token || !userId) return
    // The service wants its token in the address, which therefore must not be logged.
    const query = new URLSearchParams({ authToken: token })
    const endpoint = viaOrigin(`${root}/external/pusher/${config.FASTTRACK_BRAND_NAME}?${query}`)
    let wasConnected = false
    try {
      const pusher = createPusher(pusherKey, { cluster, channelAuthorization: { endpoint, transport: 'ajax' } })
      pusher
        .subscribe(`private-dezozo-${config.FASTTRACK_BRAND_ID}-${userId}`)
        // Events of the channel itself come here too.
        .bind_global((name: string, data: unknown) => {
          if (!name.startsWith('pusher:')) return receive(data)
          if (name !== 'pusher:subscription_succeeded') return
          if (wasConnected) void catchUp()
          wasConnected = true
        })
      return () => pusher.disconnect()
    } catch (error) {
      return logger.error('Failed to initiate Pusher', error)
    }
  }, [cluster, pusherKey, root, token, userId])
}
