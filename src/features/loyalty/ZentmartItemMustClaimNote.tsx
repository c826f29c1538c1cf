import { StyleSheet } from 'react-native-unistyles'
import { useOpenLink } from '@/core/links/useOpenLink'
import { Typography } from '@/design-system/atoms/Typography'
import { Link } from '@/design-system/components/Link'
import { Note } from '@/design-system/components/Note'
import { TaggedText } from '@/i18n/TaggedText'
import { useTranslation } from '@/i18n/useTranslation'
import type { LoyaltyShopItem } from '@/store/operations/loyalty'

/** Tells a player who has no key to an item where to get one. */
export function ZentmartItemMustClaimNote({ shopItem }: { shopItem: LoyaltyShopItem }) {
  const { t } = useTranslation()
  const openLink = useOpenLink()
  const { requiresPurchaseKey, hasPurchaseKey, claimSource } = shopItem
  if (!requiresPurchaseKey || hasPurchaseKey || !claimSource) return null

  const toSource = (text: string) => (
    <Link typeStyle="subtitle1" onPress={() => claimSource.link && void openLink(claimSource.link)}>
      {text}
    </Link>
  )
  return (
    <Note variant="info" style={styles.note}>
      <Typography.Subtitle1>
        {claimSource.type === 'PromotionalCalendar' ? (
          <TaggedText
            textKey="promo.loyalty.shopItem.claimSourceType.promotionalCalendar.mustClaimNoteBody"
            tags={{ a: toSource }}
          />
        ) : (
          // Sources to come have no text of their own yet.
          t('promo.loyalty.shopItem.claimSourceType.general.mustClaimNoteBody')
        )}
      </Typography.Subtitle1>
    </Note>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({ note: { marginTop: gridSize(2) } }))
