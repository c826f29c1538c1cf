import { useNavigation } from '@react-navigation/native'
import { type ComponentProps, Fragment, useLayoutEffect } from 'react'
import { UserAuthenticationWrapper } from '@/common/account/UserAuthenticationWrapper'
import { NotAllowedToReceivePromotionsWrapper } from '@/common/permissions/NotAllowedToReceivePromotionsWrapper'
import { PromotionNamesGate } from '@/common/promotions/PromotionNamesGate'
import { PromotionScreenContent, type PromotionScreenContentProps } from './PromotionScreenContent'

type PromotionScreenProps<Page, Item> = PromotionScreenContentProps<Page, Item> & {
  /** Holds the texts for players who may not receive promotions. */
  group: ComponentProps<typeof NotAllowedToReceivePromotionsWrapper>['keyPrefix']
  /** For the navigation bar, where the route has no title of its own. */
  name?: string
  /** Whether it speaks of promotions by the names that the operator gives them, and so waits for these. */
  hasNames?: boolean
}

/** The screen of one kind of promotion, for players who are logged in and may receive them. */
export function PromotionScreen<Page, Item>({
  group,
  name,
  hasNames = true,
  ...content
}: PromotionScreenProps<Page, Item>) {
  const navigation = useNavigation()
  const NamesGate = hasNames ? PromotionNamesGate : Fragment
  useLayoutEffect(() => {
    if (name) navigation.setOptions({ title: name })
  }, [navigation, name])

  return (
    <UserAuthenticationWrapper>
      <NotAllowedToReceivePromotionsWrapper keyPrefix={group}>
        <NamesGate>
          <PromotionScreenContent {...content} />
        </NamesGate>
      </NotAllowedToReceivePromotionsWrapper>
    </UserAuthenticationWrapper>
  )
}
