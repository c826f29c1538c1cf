import { randomUUID } from 'node:crypto'
import type { Handlers } from './call'
import { forPlayer } from './forPlayer'

export const zendesk: Handlers = { GetZendeskAuthToken: forPlayer(() => ({ token: randomUUID() })) }
