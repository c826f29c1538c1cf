import { Hono } from 'hono'
import type { BoosterPackEnv } from './boosterPackService'

/** The missions of a player. */
export const createMissionsState = () => ({})

export const missionRoutes = () =>
  new Hono<BoosterPackEnv>().get('/', context => context.json({ boosterPackMissions: [] }))
