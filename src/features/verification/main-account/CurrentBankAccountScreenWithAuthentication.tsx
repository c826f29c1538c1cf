import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { UserAuthenticationWrapper } from '@/common/account/UserAuthenticationWrapper'
import { ContentColumn } from '@/common/layout/ContentColumn'
import { ScrollIndicatorView } from '@/common/layout/ScrollIndicatorView'
import { useScrollGradient } from '@/common/layout/useScrollGradient'
import { ReadContent } from '@/common/reads/ReadContent'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { Button } from '@/design-system/atoms/Button'
import { Divider } from '@/design-system/atoms/Divider'
import { SafeAreaList } from '@/design-system/atoms/SafeAreaList'
import { Typography } from '@/design-system/atoms/Typography'
import { useTranslation } from '@/i18n/useTranslation'
import { SafeAreaView } from '@/platform/SafeAreaView'
import { useGetBankAccountOverview } from '@/store/api/bank-accounts'
import type { BankAccountOverviewItem } from '@/store/operations/bank-accounts'
import { BankAccountOption } from './BankAccountOption'

export const CurrentBankAccountScreenWithAuthentication = () => (
  <UserAuthenticationWrapper>
    <CurrentBankAccountScreen />
  </UserAuthenticationWrapper>
)

function CurrentBankAccountScreen() {
  const { t } = useTranslation()
  return (
    <SafeAreaView edges={['right', 'bottom', 'left']} style={styles.screen}>
      <ReadContent
        read={useGetBankAccountOverview()}
        loader={<ActivityIndicator />}
        isEmpty={() => false}
        failure={{
          header: t('profile.settings.currentBankAccount.errorStateTitle'),
          informationText: t('profile.settings.currentBankAccount.errorStateInformationText'),
        }}
      >
        {accounts => <BankAccountOptions accounts={accounts} />}
      </ReadContent>
    </SafeAreaView>
  )
}

/** Lets the player choose the account for deposits and withdrawals. */
function BankAccountOptions({ accounts }: { accounts: BankAccountOverviewItem[] }) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { showGradient, handleScroll } = useScrollGradient()
  const main = accounts.find(({ defaultAccount }) => defaultAccount)

  return (
    <>
      <ScrollIndicatorView showGradient={showGradient}>
        <SafeAreaList
          data={accounts}
          extraData={main?.id}
          keyExtractor={({ id }) => String(id)}
          withCardSpacing={false}
          onScroll={handleScroll}
          ItemSeparatorComponent={Separator}
          renderItem={({ item }) => (
            <ContentColumn>
              <BankAccountOption
                bankAccount={item}
                isSelected={item === main}
                onPress={() => navigation.navigate('CurrentBankAccountConfirmationAlertFormSheet', item)}
              />
            </ContentColumn>
          )}
          ListHeaderComponent={
            <ContentColumn style={styles.header}>
              <Typography.Display3 role="heading" style={styles.title}>
                {t('profile.settings.currentBankAccount.header')}
              </Typography.Display3>
              <Typography.Display6>{t('profile.settings.currentBankAccount.informationText')}</Typography.Display6>
            </ContentColumn>
          }
        />
      </ScrollIndicatorView>
      <View style={styles.footer}>
        <ContentColumn>
          <Button
            title={t('profile.settings.currentBankAccount.addNewBankAccountButton')}
            onPress={() => navigation.navigate('AddMainBankAccount')}
          />
        </ContentColumn>
      </View>
    </>
  )
}

const Separator = () => (
  <ContentColumn>
    <Divider />
  </ContentColumn>
)

const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  screen: { flex: 1, backgroundColor: color.surface.root },
  header: { gap: gridSize(), marginBottom: gridSize() },
  title: { fontWeight: 'bold' },
  footer: { padding: gridSize(2) },
}))
