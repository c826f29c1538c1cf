import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import type { NoParams, StackProps } from '@/core/screens/AppStack'
import { FORM_SHEET_SCREEN_OPTIONS } from '@/core/screens/sheetOptions'
import { translate } from '@/i18n/useTranslation'
import type { LoyaltyShopItem } from '@/store/records/loyalty'

export type LoyaltyRoutes = {
  LoyaltyOverview: { urlIdentifier: string }
  ShopItem: { shopItem: LoyaltyShopItem }
  LoyaltyRanks: NoParams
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
        initialParams={{ urlIdentifier }}
        options={options}
        getComponent={() => require('./LoyaltyOverviewScreen').LoyaltyOverviewScreen}
      />
      <Stack.Screen
        name="ShopItem"
        options={({ route }) => ({ title: route.params.shopItem.title })}
        getComponent={() => require('./ZentmartItemScreenWithAuthentication').ZentmartItemScreenWithAuthentication}
      />
      <Stack.Screen
        name="LoyaltyRanks"
        options={{ title: translate('promo.loyalty.ranks.screenTitle') }}
        getComponent={() => require('./LoyaltyRanksScreenWithAuthentication').LoyaltyRanksScreenWithAuthentication}
      />
    </Stack.Group>
  )
}

export function LoyaltyFormSheetNavigationStack({ Stack }: StackProps) {
  'use no memo'
  return (
    <Stack.Group screenOptions={FORM_SHEET_SCREEN_OPTIONS}>
      <Stack.Screen
        name="PurchaseLoyaltyItemFormSheet"
        getComponent={() => require('./PurchaseLoyaltyItemFormSheet').PurchaseLoyaltyItemFormSheet}
      />
    </Stack.Group>
  )
}
