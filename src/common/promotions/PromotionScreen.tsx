import { useNavigation } from '@react-navigation/native'
import { type ComponentProps, useLayoutEffect } from 'react'
import { NotAllowedToReceivePromotionsWrapper } from '@/common/NotAllowedToReceivePromotionsWrapper'
import { ReadContent } from '@/common/ReadContent'
import { UserAuthenticationWrapper } from '@/common/UserAuthenticationWrapper'
import { usePromotionConfigurationsRead } from '@/core/promotions/usePromotionConfigurations'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { PromotionScreenContent, type PromotionScreenContentProps } from './PromotionScreenContent'

type PromotionScreenProps<Page, Item> = PromotionScreenContentProps<Page, Item> & {
  /** Holds the texts for players who may not receive promotions. */
  group: ComponentProps<typeof NotAllowedToReceivePromotionsWrapper>['keyPrefix']
  /** For the navigation bar, where the route has no title of its own. */
  name?: string
}

/** The screen of one kind of promotion, for players who are logged in and may receive them. */
export function PromotionScreen<Page, Item>({ group, name, ...content }: PromotionScreenProps<Page, Item>) {
  const navigation = useNavigation()
  const names = usePromotionConfigurationsRead()
  useLayoutEffect(() => {
    if (name) navigation.setOptions({ title: name })
  }, [navigation, name])

  return (
    <UserAuthenticationWrapper>
      <NotAllowedToReceivePromotionsWrapper keyPrefix={group}>
        <ReadContent read={names} loader={<ActivityIndicator />}>
          {() => <PromotionScreenContent {...content} />}
        </ReadContent>
      </NotAllowedToReceivePromotionsWrapper>
    </UserAuthenticationWrapper>
  )
}
