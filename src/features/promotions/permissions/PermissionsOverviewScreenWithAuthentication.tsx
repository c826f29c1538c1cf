import { useEffect, useEffectEvent } from 'react'
import { UserAuthenticationWrapper } from '@/common/account/UserAuthenticationWrapper'
import { PromotionNamesGate } from '@/common/promotions/PromotionNamesGate'
import { EmptyState } from '@/common/reads/EmptyState'
import { useAuthenticatedStartup } from '@/core/account/useAuthenticatedStartup'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useLicence } from '@/core/settings/useLicence'
import { useTenantName } from '@/core/settings/useTenantName'
import { Typography } from '@/design-system/atoms/Typography'
import { SafeAreaScrollView } from '@/design-system/components/SafeAreaScrollView'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { Permissions } from './Permissions'

export const PermissionsOverviewScreenWithAuthentication = () => (
  <UserAuthenticationWrapper>
    <PermissionsOverviewScreen />
  </UserAuthenticationWrapper>
)

/** Where players choose the promotion features that they want to use. */
export function PermissionsOverviewScreen() {
  const { t } = useTranslation()
  const tenantName = useTenantName()
  const isAllowed = useAuthenticatedStartup()?.allowedToReceivePromotions?.isAllowed
  const { hasPromotionOptIns } = useLicence()
  const { replace } = useOwnScreen()

  // Elsewhere a link may lead here too, but there is nothing to permit.
  const leave = useEffectEvent(() => replace('BoostsOverview'))
  useEffect(() => {
    if (!hasPromotionOptIns) leave()
  }, [hasPromotionOptIns])

  return (
    <SafeAreaScrollView header={t('profile.promotions.permissions.title', { tenantName })}>
      <Typography.Subtitle1>{t('profile.promotions.permissions.description')}</Typography.Subtitle1>
      {isAllowed === false ? (
        <EmptyState
          icon={IconSource.FlyingSaucer}
          title={t('profile.promotions.permissions.notAllowed.title')}
          description={t('profile.promotions.permissions.notAllowed.description')}
        />
      ) : (
        hasPromotionOptIns && (
          <PromotionNamesGate>
            <Permissions />
          </PromotionNamesGate>
        )
      )}
    </SafeAreaScrollView>
  )
}
