import { StyleSheet } from 'react-native-unistyles'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { Typography } from '@/design-system/atoms/Typography'
import { FormSheetScrollView } from '@/design-system/components/FormSheetScrollView'
import { useTranslation } from '@/i18n/useTranslation'

/** Stands while the back end looks at the document; its verdict closes it. */
export function MicroblinkVerifyingFormSheet() {
  const { t } = useTranslation()
  return (
    <FormSheetScrollView background="main-primary" androidMinHeight="none" contentContainerStyle={styles.sheet}>
      <ActivityIndicator style={styles.spinner} />
      <Typography.Display4 role="heading" style={[styles.centred, styles.title]}>
        {t('profile.verifications.identity.microblinkVerification.verifying.title')}
      </Typography.Display4>
      <Typography.Display6 style={styles.centred}>
        {t('profile.verifications.identity.microblinkVerification.verifying.description')}
      </Typography.Display6>
    </FormSheetScrollView>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  sheet: { gap: gridSize(), paddingBottom: gridSize(6) },
  spinner: { paddingVertical: gridSize(3) },
  centred: { textAlign: 'center' },
  title: { fontWeight: 'bold' },
}))
