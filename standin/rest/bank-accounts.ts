import type { Handlers } from './call'

export const bankAccounts: Handlers = {}
