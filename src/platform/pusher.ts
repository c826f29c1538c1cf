import Pusher, { type Options } from 'pusher-js'

/** Connects at once, and again whenever the connection was lost. */
export const createPusher = (key: string, options: Options) => new Pusher(key, options)
