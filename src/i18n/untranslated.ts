import type { TextPath } from './Texts'

/**
 * New texts that some languages may still lack, by their paths ('games.wins.header', or 'games.wins' for a new group).
 * Players read them in the brand's language until then, else in English.
 */
export const untranslated = [] as const satisfies readonly TextPath[]
