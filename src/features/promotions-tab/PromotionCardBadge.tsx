import { StyleSheet } from 'react-native-unistyles'
import { formatTimeLeft } from '@/base/format/formatMoment'
import { useNow } from '@/base/time/useNow'
import { PageType } from '@/core/contentful/contentKinds'
import { Stamp } from '@/design-system/atoms/Stamp'
import { IconSource } from '@/design-system/icons'
import { useLocale } from '@/i18n/useLocale'
import { useTranslation } from '@/i18n/useTranslation'

type PromotionCardBadgeProps = {
  /** In milliseconds. */
  startsAt?: number
  pageType?: string | null
  tokens?: number
  boosterPacksLeft?: number
}

/** When a promotion starts, or what waits for the player behind its card; nothing while that is not known. */
export function PromotionCardBadge({ startsAt = 0, pageType, tokens, boosterPacksLeft }: PromotionCardBadgeProps) {
  const { t } = useTranslation()
  const locale = useLocale()
  const now = useNow(60_000)
  if (startsAt > now)
    return (
      <Stamp
        type="info"
        icon={IconSource.Clock}
        label={`${t('promo.tournaments.startsInTimerCaption')} ${formatTimeLeft(startsAt, now, locale)}`}
        containerStyle={styles.stamp}
      />
    )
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
