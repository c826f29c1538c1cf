import { useNavigation } from '@react-navigation/native'
import { useLayoutEffect } from 'react'
import { capitalize } from '@/base/format/capitalize'
import { UserAuthenticationWrapper } from '@/common/account/UserAuthenticationWrapper'
import { PromotionsGate } from '@/common/permissions/PromotionsGate'
import { PromotionNamesGate } from '@/common/promotions/PromotionNamesGate'
import { usePromotionCounts } from '@/common/promotions/usePromotionCounts'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { useTranslation } from '@/i18n/useTranslation'
import { useAuthStore } from '@/login/useAuthStore'
import { useMissionsRedesign } from '../useMissionsRedesign'
import { MissionsOverviewScreen } from './MissionsOverviewScreen'

/** The missions for a player who is logged in. The old list says in the title how many wait. */
export function MissionsOverviewScreenWithAuthentication() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { isRedesigned } = useMissionsRedesign()
  const [missionsFeatureName = ''] = usePromotionNames(['MissionsName'])
  const count = usePromotionCounts({ enabled: useAuthStore(state => state.auth.isLoggedIn) })?.boosterPackMissionsLeft
  const name = capitalize(missionsFeatureName)
  const title = count && isRedesigned === false ? `${name} (${count})` : name

  useLayoutEffect(() => {
    if (title) navigation.setOptions({ title })
  }, [navigation, title])

  return (
    <UserAuthenticationWrapper>
      <PromotionsGate
        title={t('profile.promotions.missions.notAllowedTitle')}
        description={t('profile.promotions.missions.notAllowedDescription')}
      >
        <PromotionNamesGate>
          <MissionsOverviewScreen />
        </PromotionNamesGate>
      </PromotionsGate>
    </UserAuthenticationWrapper>
  )
}
