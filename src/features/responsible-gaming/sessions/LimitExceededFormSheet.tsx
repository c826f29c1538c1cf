import { StackActions, useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { tellLinkOpened } from '@/core/links/navigationRef'
import { useParams } from '@/core/screens/useParams'
import { Button } from '@/design-system/atoms/Button'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Typography } from '@/design-system/atoms/Typography'
import { FormSheetScrollView } from '@/design-system/components/FormSheetScrollView'
import { useAnnouncement } from '@/design-system/hooks/useAnnouncement'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'

/** Tells that a deposit or time limit is half or fully used. */
export function LimitExceededFormSheet() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { limit } = useParams('LimitExceededFormSheet')
  const { icon } = useUnistyles().theme.color
  const text = t(`actionSheets.exceedingLimits.${limit === 'full' ? 'maxLimitReached' : 'halfLimitReached'}`)
  useAnnouncement(text)

  return (
    <FormSheetScrollView background="main-primary" androidMinHeight="none" contentContainerStyle={styles.content}>
      <View style={styles.header}>
        <IconSvg source={IconSource.InfoFilled} color={icon['info-primary']} />
        <Typography.Display5 role="heading" style={styles.title}>
          {t('actionSheets.exceedingLimits.header')}
        </Typography.Display5>
      </View>
      <Typography.Display6>{text}</Typography.Display6>
      <Button
        title={t('actionSheets.exceedingLimits.responsibleGamingButton')}
        onPress={() => {
          tellLinkOpened()
          navigation.dispatch(StackActions.replace('LimitOverviewFormSheet', { source: 'warning' }))
        }}
      />
    </FormSheetScrollView>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  content: { gap: gridSize(2) },
  header: { flexDirection: 'row', alignItems: 'center', gap: gridSize() },
  title: { flexShrink: 1, fontWeight: 'bold' },
}))
