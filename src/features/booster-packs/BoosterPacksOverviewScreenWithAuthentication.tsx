import { useNavigation } from '@react-navigation/native'
import { useLayoutEffect } from 'react'
import { UserAuthenticationWrapper } from '@/common/account/UserAuthenticationWrapper'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { EmptyState } from '@/common/reads/EmptyState'
import { useAuthenticatedStartup } from '@/core/account/useAuthenticatedStartup'
import { capitalize } from '@/core/base/format/capitalize'
import { SafeAreaScrollView } from '@/design-system/components/SafeAreaScrollView'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { BoosterPacksOverviewScreen } from './BoosterPacksOverviewScreen'

/** The player's booster packs, for who is logged in and may receive them. */
export function BoosterPacksOverviewScreenWithAuthentication() {
  const navigation = useNavigation()
  const [boosterPacksFeatureName = ''] = usePromotionNames(['BoosterPacksName'])
  const title = capitalize(boosterPacksFeatureName)
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title])

  return (
    <UserAuthenticationWrapper>
      <AllowedPlayers boosterPacksFeatureName={boosterPacksFeatureName} />
    </UserAuthenticationWrapper>
  )
}

function AllowedPlayers({ boosterPacksFeatureName }: { boosterPacksFeatureName: string }) {
  const { t } = useTranslation()
  const isAllowed = useAuthenticatedStartup()?.allowedToReceivePromotions?.isAllowed
  if (isAllowed !== false) return <BoosterPacksOverviewScreen />

  return (
    <SafeAreaScrollView>
      <EmptyState
        icon={IconSource.FlyingSaucer}
        title={t('profile.promotions.boosterpacks.notAllowedTitle', { boosterPacksFeatureName })}
        description={t('profile.promotions.boosterpacks.notAllowedDescription', { boosterPacksFeatureName })}
      />
    </SafeAreaScrollView>
  )
}
