import { StyleSheet } from 'react-native-unistyles'
import { PageType } from '@/core/contentful/contentKinds'
import { Stamp } from '@/design-system/atoms/Stamp'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'

type PromotionCardBadgeProps = { pageType?: string | null; tokens?: number; boosterPacksLeft?: number }

/** What waits for the player behind a card; nothing while that is not known. */
export function PromotionCardBadge({ pageType, tokens, boosterPacksLeft }: PromotionCardBadgeProps) {
  const { t } = useTranslation()
  if (pageType === PageType.Tournaments)
    return (
      <Stamp
        type="success"
        icon={IconSource.PlayCircle}
        label={t('promo.tournaments.liveNowText')}
        containerStyle={styles.stamp}
      />
    )
  if (pageType === PageType.Vault && tokens !== undefined)
    return <Stamp type="info" label={t('promo.vault.tokensText', { tokens })} containerStyle={styles.stamp} />
  if (pageType === PageType.BoosterPack && boosterPacksLeft)
    return (
      <Stamp
        type="info"
        label={t('promo.boosterPack.boosterPacksLeftText', { boosterPacksLeft })}
        containerStyle={styles.stamp}
      />
    )
  return null
}

const styles = StyleSheet.create(({ shadows, spacing: { gridSize } }) => ({
  stamp: { position: 'absolute', top: gridSize(12.5), right: gridSize(1.5), ...shadows.default },
}))
