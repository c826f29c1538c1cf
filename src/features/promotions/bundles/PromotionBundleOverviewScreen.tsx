import { useNavigation } from '@react-navigation/native'
import { useLayoutEffect } from 'react'
import { UserAuthenticationWrapper } from '@/common/account/UserAuthenticationWrapper'
import { PromotionNamesGate } from '@/common/promotions/PromotionNamesGate'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { EmptyState } from '@/common/reads/EmptyState'
import { ReadContent } from '@/common/reads/ReadContent'
import { useAuthenticatedStartupRead } from '@/core/account/useAuthenticatedStartup'
import { capitalize } from '@/core/base/format/capitalize'
import { joinReads } from '@/core/reading/joinReads'
import { mapRead } from '@/core/reading/mapRead'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { getGetActionBundlesOverviewQueryKey } from '@/store/api/action-bundles'
import { PromotionGroup } from '../overview/PromotionGroup'
import { PromotionScreenContent } from '../overview/PromotionScreenContent'
import { PromotionBundleCard } from './PromotionBundleCard'
import { PromotionBundleNotAllowedNote } from './PromotionBundleNotAllowedNote'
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
  const startup = useAuthenticatedStartupRead()
  const isAllowed = startup.data?.allowedToReceivePromotions?.isAllowed

  return (
    <>
      {isAllowed === false && <PromotionBundleNotAllowedNote />}
      <ReadContent
        read={mapRead(joinReads({ startup, bundles: usePromotionBundles() }), ({ bundles }) => bundles)}
        loader={<ActivityIndicator />}
        empty={
          <EmptyState
            icon={IconSource.FlyingSaucer}
            title={t('profile.promotions.promotionBundles.emptyStateTitle', { actionBundlesName })}
            description={t('profile.promotions.promotionBundles.emptyStateDescription', { actionBundlesName })}
          />
        }
      >
        {bundles => (
          <PromotionGroup title={t('profile.promotions.promotionBundles.listHeader')}>
            {bundles.map(bundle => (
              <PromotionBundleCard key={bundle.id} promotionBundle={bundle} isDisabled={!isAllowed} />
            ))}
          </PromotionGroup>
        )}
      </ReadContent>
    </>
  )
}
