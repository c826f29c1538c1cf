import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import { ComingScreen } from '@/common/ComingScreen'
import type { ComingParams, StackProps } from '@/core/screens/AppStack'
import { FORM_SHEET_SCREEN_OPTIONS } from '@/core/screens/sheetOptions'

export type LoyaltyRoutes = {
  LoyaltyOverview: { urlIdentifier: string }
  ShopItem: ComingParams
  LoyaltyRanks: ComingParams
  PurchaseLoyaltyItemFormSheet: { shopItemId: string }
}

type Props = StackProps & {
  urlIdentifier: string
  /** Of the overview: its title, or the header with logo and balance. */
  options?: NativeStackNavigationOptions
}

/** The club: ranks and the shop. */
export function LoyaltyNavigationStack({ Stack, urlIdentifier, options }: Props) {
  'use no memo'
  return (
    <Stack.Group>
      <Stack.Screen
        name="LoyaltyOverview"
        component={ComingScreen}
        initialParams={{ urlIdentifier }}
        options={options}
      />
      <Stack.Screen name="ShopItem" component={ComingScreen} options={{ title: '' }} />
      <Stack.Screen name="LoyaltyRanks" component={ComingScreen} options={{ title: '' }} />
    </Stack.Group>
  )
}

export function LoyaltyFormSheetNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group screenOptions={FORM_SHEET_SCREEN_OPTIONS}>
      <Stack.Screen name="PurchaseLoyaltyItemFormSheet" component={ComingScreen} />
    </Stack.Group>
  )
}
