import type { Handlers } from './call'

export const transactions: Handlers = {}
