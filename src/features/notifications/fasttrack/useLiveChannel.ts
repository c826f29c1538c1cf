import { useEffect, useEffectEvent } from 'react'
import { createLogger } from '@/base/createLogger'
import { config } from '@/brands/config'
import { viaOrigin } from '@/platform/outside'
import { createPusher } from '@/platform/pusher'
import { getFusionUrl } from './getFusionUrl'
import type { FasttrackConfig, FasttrackLoginResponse } from './records'

const logger = createLogger('🌈 Fasttrack')

type Login = { configuration?: FasttrackConfig; auth?: FasttrackLoginResponse }

/** The pause before a channel that did not open is asked for again. */
const RETRY_MS = 60_000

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
    const channel = `private-dezozo-${config.FASTTRACK_BRAND_ID}-${userId}`
    let wasConnected = false
    let timer: ReturnType<typeof setTimeout> | undefined
    try {
      const pusher = createPusher(pusherKey, { cluster, channelAuthorization: { endpoint, transport: 'ajax' } })
      // Events of the channel itself come here too.
      pusher.subscribe(channel).bind_global((name: string, data: unknown) => {
        if (!name.startsWith('pusher:')) return receive(data)
        // The library would ask again only after the next loss of the connection.
        if (name === 'pusher:subscription_error') timer = setTimeout(() => pusher.subscribe(channel), RETRY_MS)
        if (name !== 'pusher:subscription_succeeded') return
        if (wasConnected) void catchUp()
        wasConnected = true
      })
      return () => {
        clearTimeout(timer)
        pusher.disconnect()
      }
    } catch (error) {
      return logger.error('Failed to initiate Pusher', error)
    }
  }, [cluster, pusherKey, root, token, userId])
}
