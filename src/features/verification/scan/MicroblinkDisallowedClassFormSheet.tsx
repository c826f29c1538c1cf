import { StyleSheet } from 'react-native-unistyles'
import { ButtonColumn } from '@/common/layout/ButtonColumn'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useParams } from '@/core/screens/useParams'
import { Button } from '@/design-system/atoms/Button'
import { FormSheetScrollView } from '@/design-system/components/FormSheetScrollView'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { AllowedDocuments } from './AllowedDocuments'
import { MicroblinkSheetHeader } from './MicroblinkSheetHeader'
import { useLeaveScanner } from './useLeaveScanner'
import { useSheetAnswer } from './useSheetAnswer'

/** Says that the scanned document is not one of those that count. */
export function MicroblinkDisallowedClassFormSheet() {
  const { t } = useTranslation()
  const { onTryAgain, ...documents } = useParams('MicroblinkDisallowedClassFormSheet')
  const { close } = useOwnScreen()
  const leave = useLeaveScanner()
  const answer = useSheetAnswer(onTryAgain)

  function tryAgain() {
    onTryAgain()
    close()
  }

  return (
    <FormSheetScrollView background="main-primary" androidMinHeight="none" contentContainerStyle={styles.sheet}>
      <MicroblinkSheetHeader
        icon={IconSource.IdentificationCard}
        severity="warning"
        category={t('profile.verifications.identity.microblinkVerification.disallowedClass.category')}
        title={t('profile.verifications.identity.microblinkVerification.disallowedClass.title')}
      />
      <AllowedDocuments texts="disallowedClass" {...documents} />
      <ButtonColumn>
        <Button
          title={t('profile.verifications.identity.microblinkVerification.tryAgainButton')}
          onPress={() => answer(tryAgain)}
        />
        <Button type="secondary" title={t('common.goBackButton')} onPress={() => answer(leave)} />
      </ButtonColumn>
    </FormSheetScrollView>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({ sheet: { gap: gridSize(2) } }))
