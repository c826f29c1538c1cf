import { ComingScreen } from '@/common/ComingScreen'
import type { StackProps } from '@/core/screens/AppStack'
import { LARGE_TITLE_OPTIONS } from '@/core/screens/screenOptions'
import { translate } from '@/i18n/useTranslation'

export type WinsRoutes = { Wins: { params?: Record<string, unknown> } | undefined }

export function WinsNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group>
      <Stack.Screen
        name="Wins"
        component={ComingScreen}
        options={{ ...LARGE_TITLE_OPTIONS, title: translate('games.wins.header') }}
      />
    </Stack.Group>
  )
}
