import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { useParams } from '@/core/screens/useParams'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Typography } from '@/design-system/atoms/Typography'
import { FormSheetScrollView } from '@/design-system/components/FormSheetScrollView'
import { IconSource } from '@/design-system/icons'
import { TaggedText } from '@/i18n/TaggedText'
import { useTranslation } from '@/i18n/useTranslation'

/** What one-click payments are, and what a player who uses them must know. */
export function OneClickPaymentInfoFormSheet() {
  const { t } = useTranslation()
  const { isOneClickActive } = useParams('OneClickPaymentInfoFormSheet')

  return (
    <FormSheetScrollView background="main-primary" androidMinHeight="none" contentContainerStyle={styles.content}>
      <View style={styles.title}>
        <IconSvg source={IconSource.Info} />
        <Typography.Display4 role="heading" style={[styles.bold, styles.shrink]}>
          {t('profile.deposit.oneClickPaymentHeader')}
        </Typography.Display4>
      </View>
      <Typography.Display6>
        {isOneClickActive ? (
          <TaggedText
            textKey="profile.deposit.oneClickPaymentInfoSheetActiveBody"
            tags={{ b: text => <Typography.Display6 style={styles.bold}>{text}</Typography.Display6> }}
          />
        ) : (
          t('profile.deposit.oneClickPaymentInfoSheetBody')
        )}
      </Typography.Display6>
    </FormSheetScrollView>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  content: { gap: gridSize(2) },
  title: { flexDirection: 'row', alignItems: 'center', gap: gridSize() },
  bold: { fontWeight: 'bold' },
  shrink: { flexShrink: 1 },
}))
