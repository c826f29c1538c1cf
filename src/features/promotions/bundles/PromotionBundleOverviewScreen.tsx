import { useNavigation } from '@react-navigation/native'
import { useLayoutEffect } from 'react'
import { capitalize } from '@/base/format/capitalize'
import { UserAuthenticationWrapper } from '@/common/account/UserAuthenticationWrapper'
import { PromotionBundleNotAllowedNote } from '@/common/permissions/PromotionBundleNotAllowedNote'
import { PromotionNamesGate } from '@/common/promotions/PromotionNamesGate'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { useAuthenticatedStartup } from '@/core/account/useAuthenticatedStartup'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { getGetActionBundlesOverviewQueryKey } from '@/store/api/action-bundles'
import { PromotionGroups } from '../overview/PromotionGroups'
import { PromotionScreenContent } from '../overview/PromotionScreenContent'
import { PromotionBundleCard } from './PromotionBundleCard'
import { usePromotionBundles } from './usePromotionBundle'

/** The bundles from which the player can choose rewards. Those who may not receive any read here why. */
export function PromotionBundleOverviewScreen() {
  const navigation = useNavigation()
  const [actionBundlesName = ''] = usePromotionNames(['ActionBundles'])
  useLayoutEffect(
    () => navigation.setOptions({ title: capitalize(actionBundlesName) }),
    [navigation, actionBundlesName],
  )

  return (
    <UserAuthenticationWrapper>
      <PromotionNamesGate>
        <PromotionScreenContent reads={[getGetActionBundlesOverviewQueryKey()]}>
          <PromotionBundles actionBundlesName={actionBundlesName} />
        </PromotionScreenContent>
      </PromotionNamesGate>
    </UserAuthenticationWrapper>
  )
}

function PromotionBundles({ actionBundlesName }: { actionBundlesName: string }) {
  const { t } = useTranslation()
  const isBarred = useAuthenticatedStartup()?.allowedToReceivePromotions?.isAllowed === false

  return (
    <>
      {isBarred && <PromotionBundleNotAllowedNote />}
      <PromotionGroups
        groups={[{ title: t('profile.promotions.promotionBundles.listHeader'), reads: [usePromotionBundles()] }]}
        renderCard={bundle => <PromotionBundleCard key={bundle.id} promotionBundle={bundle} isDisabled={isBarred} />}
        empty={{
          icon: IconSource.FlyingSaucer,
          title: t('profile.promotions.promotionBundles.emptyStateTitle', { actionBundlesName }),
          description: t('profile.promotions.promotionBundles.emptyStateDescription', { actionBundlesName }),
        }}
      />
    </>
  )
}
