import { useEffect, useEffectEvent } from 'react'
import { createLogger } from '@/core/base/createLogger'
import { config } from '@/platform/config'
import { viaOrigin } from '@/platform/outside'
import { createPusher } from '@/platform/pusher'
import { getFusionUrl } from './getFusionUrl'
import type { FasttrackConfig, FasttrackLoginResponse } from './records'

const logger = createLogger('🌈 Fasttrack')

type Login = { configuration?: FasttrackConfig; auth?: FasttrackLoginResponse }

/** Passes on what the service sends to the player while the login lasts. */
export function useLiveChannel({ configuration, auth }: Login, onEvent: (data: unknown) => void) {
  const { pusherKey, pusherRegion: cluster = '' } = configuration ?? {}
  const root = getFusionUrl(configuration?.fusionUrl)
  const token = auth?.Data?.Authentication?.AuthToken
  const userId = auth?.Data?.User?.UserId
  const receive = useEffectEvent(onEvent)

  useEffect(() => {
    if (!pusherKey || !root || !token || !userId) return
    // The service wants its token in the address, which therefore must not be logged.
    const query = new URLSearchParams({ authToken: token })
    const endpoint = viaOrigin(`${root}/external/pusher/${config.FASTTRACK_BRAND_NAME}?${query}`)
    try {
      const pusher = createPusher(pusherKey, { cluster, channelAuthorization: { endpoint, transport: 'ajax' } })
      pusher
        .subscribe(`private-dezozo-${config.FASTTRACK_BRAND_ID}-${userId}`)
        // Events of the channel itself come here too.
        .bind_global((name: string, data: unknown) => name.startsWith('pusher:') || receive(data))
      return () => pusher.disconnect()
    } catch (error) {
      return logger.error('Failed to initiate Pusher', error)
    }
  }, [cluster, pusherKey, root, token, userId])
}
