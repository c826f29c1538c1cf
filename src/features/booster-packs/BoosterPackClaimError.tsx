import type { StyleProp, TextStyle } from 'react-native'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { ErrorState } from '@/common/reads/ErrorState'
import { getRefusalText } from '@/i18n/getRefusalText'
import { findTextKey, useTranslation } from '@/i18n/useTranslation'
import { getReason } from '@/store/helpers/getReason'
import { BOOSTER_PACK_REFUSALS } from './useClaimBoosterPack'

type BoosterPackClaimErrorProps = {
  /** What the attempt failed with. Only a refusal by the back end contains a reason that can be shown. */
  error: unknown
  /** Missing for a pack that is the prize of a mission. The operator's general name for packs is then used. */
  boosterPackName?: string
  textStyle?: StyleProp<TextStyle>
}

/** Takes the place of a pack that could not be opened. */
export function BoosterPackClaimError({ error, boosterPackName, textStyle }: BoosterPackClaimErrorProps) {
  const { t } = useTranslation()
  const [kindOfPack = ''] = usePromotionNames(['BoosterPackName'])
  const reason = getReason(error)
  const values = { boosterPackName: boosterPackName || kindOfPack }
  const hasText = !!findTextKey(BOOSTER_PACK_REFUSALS, reason)
  return (
    <ErrorState
      header={t('profile.promotions.boosterpacks.errorClaimingBoosterPack', values)}
      informationText={hasText ? getRefusalText(reason, { group: BOOSTER_PACK_REFUSALS, values }) : undefined}
      headerStyle={textStyle}
      informationTextStyle={textStyle}
    />
  )
}
