import { useNavigation } from '@react-navigation/native'
import { useLayoutEffect } from 'react'
import { capitalize } from '@/base/format/capitalize'
import { UserAuthenticationWrapper } from '@/common/account/UserAuthenticationWrapper'
import { PromotionsGate } from '@/common/permissions/PromotionsGate'
import { PromotionNamesGate } from '@/common/promotions/PromotionNamesGate'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { useTranslation } from '@/i18n/useTranslation'
import { BoosterPacksOverviewScreen } from './BoosterPacksOverviewScreen'

/** The player's booster packs, for who is logged in and may receive them. */
export function BoosterPacksOverviewScreenWithAuthentication() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const [boosterPacksFeatureName = ''] = usePromotionNames(['BoosterPacksName'])
  const title = capitalize(boosterPacksFeatureName)
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title])

  return (
    <UserAuthenticationWrapper>
      <PromotionsGate
        title={t('profile.promotions.boosterpacks.notAllowedTitle', { boosterPacksFeatureName })}
        description={t('profile.promotions.boosterpacks.notAllowedDescription', { boosterPacksFeatureName })}
      >
        <PromotionNamesGate>
          <BoosterPacksOverviewScreen />
        </PromotionNamesGate>
      </PromotionsGate>
    </UserAuthenticationWrapper>
  )
}
