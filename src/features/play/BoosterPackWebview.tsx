import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { getPlatform } from '@/platform/getDeviceType'
import { getLaunchBoosterPackQueryKey, useLaunchBoosterPackHook } from '@/store/api/booster-packs'
import { LaunchedPage } from './LaunchedPage'
import { refreshAfterPromotions } from './refreshAfterPromotions'

/** Where the player opens booster packs on the web. */
export function BoosterPackWebview({ skinType, goBack }: { skinType?: string; goBack: () => void }) {
  const { appLanguage: language } = useAppLanguage()
  const launch = useLaunchBoosterPackHook()
  const params = { platformType: getPlatform(), language, skinType }

  return (
    <LaunchedPage
      keyPrefix="promo.boosterPack"
      queryKey={getLaunchBoosterPackQueryKey(params)}
      launch={request => launch(params, request)}
      refresh={refreshAfterPromotions}
      goBack={goBack}
    />
  )
}
