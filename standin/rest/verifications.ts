import type { Handlers } from './call'

export const verifications: Handlers = {}
