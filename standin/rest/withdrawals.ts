import type { Handlers } from './call'

export const withdrawals: Handlers = {}
