import type { Handlers } from './call'

export const paymentCredentials: Handlers = {}
