import { StyleSheet } from 'react-native-unistyles'
import { Typography } from '@/design-system/atoms/Typography'
import { ListItem } from '@/design-system/components/ListItem'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useFormatMoment } from '@/i18n/useFormatMoment'
import type { BoosterPackEntry } from '@/store/booster-pack-client/operations'
import { getTranslation } from '@/store/helpers/getTranslation'

/** An opened pack with what it held. */
export function BoosterPackHistoryItem({ boosterPack }: { boosterPack: BoosterPackEntry }) {
  const { appLanguage } = useAppLanguage()
  const formatMoment = useFormatMoment()
  const { nameTranslations, claimDate, cards } = boosterPack

  return (
    <ListItem disableGutters>
      <ListItem.Content
        title={getTranslation(nameTranslations, appLanguage)}
        caption={formatMoment(claimDate)}
        style={styles.pack}
      />
      <Typography.Display6 style={styles.prize}>
        {getTranslation(cards?.[0]?.nameTranslations, appLanguage)}
      </Typography.Display6>
    </ListItem>
  )
}

const styles = StyleSheet.create({
  pack: { flexGrow: 1, flexShrink: 0, flexBasis: 'auto', maxWidth: '55%' },
  prize: { flexShrink: 1, textAlign: 'right' },
})
