import { StyleSheet } from 'react-native-unistyles'
import { PromotionDetailsSheet } from '@/common/promotions/PromotionDetailsSheet'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { ReadContent } from '@/common/reads/ReadContent'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useParams } from '@/core/screens/useParams'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { useTranslation } from '@/i18n/useTranslation'
import { FreeSpinsDetails } from './FreeSpinsDetails'
import { useFreeSpinsAward } from './useFreeSpinsAward'

/** One award, as it stands by now. */
export function FreeSpinsFormSheet() {
  const { t } = useTranslation()
  const { close } = useOwnScreen()
  const award = useFreeSpinsAward(useParams('FreeSpinsFormSheet').freeSpinId)
  const [freeSpinsName = ''] = usePromotionNames(['FreeSpins'])

  return (
    <PromotionDetailsSheet>
      <ReadContent
        read={award}
        loader={<ActivityIndicator />}
        failure={{
          header: t('profile.promotions.freeSpins.errorStateHeader', { freeSpinsName }),
          informationText: t('profile.promotions.freeSpins.errorStateInformationText', { freeSpinsName }),
          goBack: close,
          containerStyle: styles.failure,
        }}
      >
        {freeSpin => <FreeSpinsDetails freeSpin={freeSpin} />}
      </ReadContent>
    </PromotionDetailsSheet>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({ failure: { paddingTop: gridSize(2) } }))
