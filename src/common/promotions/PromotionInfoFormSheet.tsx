import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { FORM_SHEETS_ANIMATION_TIMEOUT } from '@/base/constants'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useParams } from '@/core/screens/useParams'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Typography } from '@/design-system/atoms/Typography'
import { FormSheetScrollView } from '@/design-system/components/FormSheetScrollView'
import { Link } from '@/design-system/components/Link'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'

/** What a kind of promotion is, in a few words. */
export function PromotionInfoFormSheet() {
  const { t } = useTranslation()
  const { title, description, onPressMoreInfo } = useParams('PromotionInfoFormSheet')
  const { close } = useOwnScreen()

  return (
    <FormSheetScrollView background="main-primary" androidMinHeight="none" contentContainerStyle={styles.content}>
      <View style={styles.heading}>
        <IconSvg source={IconSource.Info} size={24} />
        <Typography.Display4 role="heading" style={styles.title}>
          {title}
        </Typography.Display4>
      </View>
      <Typography.Display6>{description}</Typography.Display6>
      {onPressMoreInfo && (
        <Link
          typeStyle="display6"
          onPress={() => {
            // The next screen opens when the sheet has gone down.
            if (close()) setTimeout(onPressMoreInfo, FORM_SHEETS_ANIMATION_TIMEOUT)
          }}
        >
          {t('actionSheets.promotionInfo.moreInfoLink')}
        </Link>
      )}
    </FormSheetScrollView>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  content: { gap: gridSize(1.5) },
  heading: { flexDirection: 'row', alignItems: 'center', gap: gridSize() },
  title: { flex: 1, fontWeight: 'bold' },
}))
