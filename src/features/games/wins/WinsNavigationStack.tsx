import type { StackProps } from '@/core/screens/AppStack'
import { LARGE_TITLE_OPTIONS } from '@/core/screens/screenOptions'
import { translate } from '@/i18n/useTranslation'
import type { GetTopWinsParams } from '@/store/records/general'

export type WinsRoutes = {
  Wins:
    | {
        /** Of the row that opens the screen. */
        params?: GetTopWinsParams
        /** Of links, which know no `params`. */
        type?: string
        isLive?: boolean
        gameTypes?: string[]
      }
    | undefined
}

export function WinsNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group>
      <Stack.Screen
        name="Wins"
        getComponent={() => require('./WinsScreen').WinsScreen}
        options={{ ...LARGE_TITLE_OPTIONS, title: translate('games.wins.header') }}
      />
    </Stack.Group>
  )
}
