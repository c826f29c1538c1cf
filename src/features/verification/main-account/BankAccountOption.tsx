import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { VerificationBadge } from '@/common/account/VerificationBadge'
import { BankLogo } from '@/common/banks/BankLogo'
import { format, getBankId } from '@/common/banks/iban'
import { Button } from '@/design-system/atoms/Button'
import { Radio } from '@/design-system/atoms/Radio'
import { ListItem } from '@/design-system/components/ListItem'
import { Note } from '@/design-system/components/Note'
import { useTranslation } from '@/i18n/useTranslation'
import { isVerified } from '@/store/helpers/isVerified'
import type { BankAccountOverviewItem } from '@/store/operations/bank-accounts'

type BankAccountOptionProps = { bankAccount: BankAccountOverviewItem; isSelected: boolean; onPress: () => void }

/** One of the accounts to choose from; the chosen one says what it serves for. */
export function BankAccountOption({ bankAccount, isSelected, onPress }: BankAccountOptionProps) {
  const { iban, accountHolderName, status } = bankAccount
  return (
    <View>
      <ListItem
        disableGutters
        role="radio"
        aria-checked={isSelected}
        onPress={() => {
          if (!isSelected) onPress()
        }}
      >
        <BankLogo bankId={getBankId(iban)} />
        <ListItem.Content title={format(iban)} caption={accountHolderName}>
          <VerificationBadge status={status} isDisabled={!isSelected} containerStyle={styles.badge} />
        </ListItem.Content>
        <Radio selected={isSelected} />
      </ListItem>
      {isSelected && <BankAccountOptionNote status={status} />}
    </View>
  )
}

function BankAccountOptionNote({ status }: Pick<BankAccountOverviewItem, 'status'>) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const title = t('profile.settings.currentBankAccount.noteTitle')
  if (isVerified(status)) {
    return (
      <Note
        variant="success"
        title={title}
        description={t('profile.settings.currentBankAccount.displayedAsMainNoteBody')}
        style={styles.note}
      />
    )
  }
  return (
    <Note
      variant="warning"
      title={title}
      description={t('profile.settings.currentBankAccount.depositToConfirmNoteBody')}
      style={styles.note}
    >
      <Button
        mini
        color="warning"
        title={t('profile.settings.currentBankAccount.makeDepositButton')}
        onPress={() => navigation.navigate('DepositMethodSelection')}
      />
    </Note>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  badge: { alignSelf: 'flex-start', marginTop: gridSize(0.5) },
  note: { marginBottom: gridSize(2) },
}))
