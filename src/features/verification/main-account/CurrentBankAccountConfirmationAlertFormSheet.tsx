import { StyleSheet } from 'react-native-unistyles'
import { format } from '@/common/banks/iban'
import { Alert } from '@/common/sheets/Alert'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useParams } from '@/core/screens/useParams'
import { Typography } from '@/design-system/atoms/Typography'
import { FormSheetScrollView } from '@/design-system/components/FormSheetScrollView'
import { TaggedText } from '@/i18n/TaggedText'
import { useTranslation } from '@/i18n/useTranslation'
import { useChangeMainBankAccount } from './useChangeMainBankAccount'

/** Asks before money goes to another account from now on. */
export function CurrentBankAccountConfirmationAlertFormSheet() {
  const { t } = useTranslation()
  const { close } = useOwnScreen()
  const { id, iban } = useParams('CurrentBankAccountConfirmationAlertFormSheet')
  const { setMainBankAccount, isPending } = useChangeMainBankAccount()
  const values = { iban: format(iban) }

  async function confirm() {
    await setMainBankAccount(id)
    close()
  }
  return (
    <FormSheetScrollView background="main-primary" androidMinHeight="none">
      <Alert
        title={t('profile.settings.currentBankAccount.confirmationAlertTitle', values)}
        confirmButtonText={t('profile.settings.currentBankAccount.confirmationOkayButton')}
        onPressConfirm={confirm}
        isLoading={isPending}
        cancelButtonText={t('profile.settings.currentBankAccount.confirmationCancelButton')}
        onPressCancel={close}
      >
        <Typography.Display6 style={styles.text}>
          <TaggedText
            textKey="profile.settings.currentBankAccount.confirmationAlertDescription"
            values={values}
            tags={{ b: text => <Typography.Display6 style={styles.bold}>{text}</Typography.Display6> }}
          />
        </Typography.Display6>
      </Alert>
    </FormSheetScrollView>
  )
}

const styles = StyleSheet.create({ text: { textAlign: 'center' }, bold: { fontWeight: 'bold' } })
