import Pusher, { type Options } from 'pusher-js'
import { viaOrigin } from './outside'

const port = Number(location.port) || undefined

/** The same, through the app's own origin. */
export const createPusher = (key: string, options: Options) =>
  new Pusher(key, {
    ...options,
    wsHost: location.hostname,
    wsPort: port,
    wssPort: port,
    wsPath: viaOrigin(`https://ws-${options.cluster}.pusher.com`),
    forceTLS: location.protocol === 'https:',
    enabledTransports: ['ws', 'wss'],
  })
