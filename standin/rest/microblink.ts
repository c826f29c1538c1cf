import type { Handlers } from './call'

export const microblink: Handlers = {}
