import { flag } from '@/core/links/deepLinks'
import { createScreens } from '@/core/screens/createScreens'
import { LARGE_TITLE_OPTIONS } from '@/core/screens/screenOptions'
import type { GetTopWinsParams } from '@/store/operations/general'
import { WinsScreen } from './WinsScreen'

export type WinsRoutes = {
  Wins:
    | {
        /** The parameters with which the row that opens this screen was read. */
        params?: GetTopWinsParams
        /** Only set by links, which can't carry `params`. */
        type?: string
        isLive?: boolean
        gameTypes?: string[]
      }
    | undefined
}

export const WinsNavigationStack = createScreens<WinsRoutes>({
  Wins: {
    screen: () => WinsScreen,
    title: 'games.wins.header',
    options: LARGE_TITLE_OPTIONS,
    path: 'winnings/:type',
    parse: { isLive: flag, gameTypes: text => text.split('-') },
  },
})
