import { useNavigation } from '@react-navigation/native'
import { StyleSheet } from 'react-native-unistyles'
import { UserAuthenticationWrapper } from '@/common/account/UserAuthenticationWrapper'
import { ButtonColumn } from '@/common/layout/ButtonColumn'
import { RowsCard } from '@/common/layout/RowsCard'
import { EmptyState } from '@/common/reads/EmptyState'
import { ReadContent } from '@/common/reads/ReadContent'
import { mapRead } from '@/core/reading/mapRead'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { Button } from '@/design-system/atoms/Button'
import { Card } from '@/design-system/components/Card'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { SafeAreaView } from '@/platform/SafeAreaView'
import type { BankAccountVerificationEntry } from '@/store/operations/verifications'
import { RefreshablePage } from '../RefreshablePage'
import { useVerifications } from '../useVerifications'
import { BankAccountSwipeableListItem } from './BankAccountSwipeableListItem'

export const BankAccountSelectionScreenWithAuthentication = () => (
  <UserAuthenticationWrapper>
    <BankAccountSelectionScreen />
  </UserAuthenticationWrapper>
)

/** All that can be done with an account needs its number. */
const hasNumber = (account: BankAccountVerificationEntry): account is Required<BankAccountVerificationEntry> =>
  !!account.bankAccountNumber

/** The player's bank accounts, each with how far it is verified. */
function BankAccountSelectionScreen() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const read = useVerifications()
  return (
    <>
      <RefreshablePage refetch={read.refetch}>
        <ReadContent
          read={mapRead(read, ({ bankAccounts = [] }) => bankAccounts.filter(hasNumber))}
          loader={<ActivityIndicator />}
          empty={
            <Card>
              <EmptyState
                title={t('profile.verifications.bankAccount.selectionEmptyStateTitle')}
                icon={IconSource.CheckCircle}
              />
            </Card>
          }
        >
          {accounts => (
            <RowsCard>
              {accounts.map(({ bankAccountNumber, status }) => (
                <BankAccountSwipeableListItem
                  key={bankAccountNumber}
                  bankAccountNumber={bankAccountNumber}
                  status={status}
                />
              ))}
            </RowsCard>
          )}
        </ReadContent>
      </RefreshablePage>
      {/* Below the page it stays in its place when the accounts arrive, however many they are. */}
      <SafeAreaView edges={['right', 'bottom', 'left']} style={styles.footer}>
        <ButtonColumn>
          <Button
            type={read.data ? 'primary' : 'secondary'}
            title={t('profile.verifications.bankAccount.addBankAccountButton')}
            onPress={() => navigation.navigate('AddBankAccountOptions')}
          />
        </ButtonColumn>
      </SafeAreaView>
    </>
  )
}

const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  footer: { padding: gridSize(2), backgroundColor: color.surface.root },
}))
