import { StyleSheet } from 'react-native-unistyles'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useParams } from '@/core/screens/useParams'
import { Button } from '@/design-system/atoms/Button'
import { Typography } from '@/design-system/atoms/Typography'
import { FormSheetScrollView } from '@/design-system/components/FormSheetScrollView'
import { useTranslation } from '@/i18n/useTranslation'
import { AllowedDocuments } from './AllowedDocuments'
import { useSheetAnswer } from './useSheetAnswer'

/** Names the documents that count, before the camera starts. */
export function MicroblinkDocumentSelectorFormSheet() {
  const { t } = useTranslation()
  const { onStart, ...documents } = useParams('MicroblinkDocumentSelectorFormSheet')
  const { close } = useOwnScreen()
  const answer = useSheetAnswer()

  function start() {
    // The scan must start before the sheet closes. Otherwise the scanner would close with the sheet.
    onStart()
    close()
  }

  return (
    <FormSheetScrollView background="main-primary" androidMinHeight="none" contentContainerStyle={styles.sheet}>
      <Typography.Display4 role="heading" style={styles.title}>
        {t('profile.verifications.identity.microblinkVerification.documentSelector.title')}
      </Typography.Display4>
      <AllowedDocuments texts="documentSelector" {...documents} />
      <Button
        title={t('profile.verifications.identity.microblinkVerification.documentSelector.startScanningButton')}
        onPress={() => answer(start)}
      />
    </FormSheetScrollView>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  sheet: { gap: gridSize(2) },
  title: { fontWeight: 'bold' },
}))
