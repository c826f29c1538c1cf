import type { StyleProp, TextStyle } from 'react-native'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { ErrorState } from '@/common/reads/ErrorState'
import { getRefusalText } from '@/i18n/getRefusalText'
import { findTextKey, useTranslation } from '@/i18n/useTranslation'
import { getReason } from '@/store/helpers/getReason'
import { BOOSTER_PACK_REFUSALS } from './useClaimBoosterPack'

type BoosterPackClaimErrorProps = {
  /** A record with the reason where the back end refused; anything else says nothing more. */
  error: unknown
  /** Packs that are a mission's prize have none; they go by what the operator calls packs. */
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
