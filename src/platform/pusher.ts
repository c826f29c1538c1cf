import * as library from 'pusher-js'
import type { default as Pusher, Options } from 'pusher-js'

/** Phones get the class by its name, whatever the library's types say. */
const { Pusher: PhonePusher } = library as unknown as { Pusher: typeof Pusher }

/** Connects at once, and again whenever the connection was lost. */
export const createPusher = (key: string, options: Options) => new PhonePusher(key, options)
