import type { GameLaunchError } from '@/store/operations/games'

/** Whether the back end refused a game to this player; any other error is a fault. */
export const isGameLaunchError = (value: unknown): value is GameLaunchError =>
  typeof value === 'object' && !!value && 'canUseBalancesForGame' in value && 'reasonsNotAllowedToPlay' in value
