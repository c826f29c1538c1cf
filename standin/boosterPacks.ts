import { Hono } from 'hono'
import type { BoosterPackEnv } from './boosterPackService'

/** The booster packs of a player. */
export const createBoosterPacksState = () => ({})

export const boosterPackRoutes = () =>
  new Hono<BoosterPackEnv>().get('/', context => context.json({ boosterPacks: [] }))
