import { useNavigation } from '@react-navigation/native'
import { StyleSheet } from 'react-native-unistyles'
import { UserAuthenticationWrapper } from '@/common/account/UserAuthenticationWrapper'
import { VerificationBadge } from '@/common/account/VerificationBadge'
import { RowsCard } from '@/common/layout/RowsCard'
import { EmptyState } from '@/common/reads/EmptyState'
import { ReadContent } from '@/common/reads/ReadContent'
import { mapRead } from '@/core/reading/mapRead'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { Card } from '@/design-system/components/Card'
import { ListItem } from '@/design-system/components/ListItem'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import type { WalletVerificationEntry } from '@/store/operations/verifications'
import { RefreshablePage } from '../RefreshablePage'
import { useVerifications } from '../useVerifications'

export const WalletSelectionScreenWithAuthentication = () => (
  <UserAuthenticationWrapper>
    <WalletSelectionScreen />
  </UserAuthenticationWrapper>
)

/** The wallets that a player has paid with, each with how far it is verified. */
function WalletSelectionScreen() {
  const { t } = useTranslation()
  const read = useVerifications()
  return (
    <RefreshablePage refetch={read.refetch}>
      <ReadContent
        read={mapRead(read, ({ wallets }) => wallets ?? [])}
        loader={<ActivityIndicator />}
        empty={
          <Card>
            <EmptyState
              title={t('profile.verifications.wallet.selectionEmptyStateTitle')}
              icon={IconSource.CheckCircle}
            />
          </Card>
        }
      >
        {wallets => (
          <RowsCard>
            {wallets.map(
              ({ wallet, status }) =>
                wallet && <WalletListItem key={wallet.walletId} wallet={wallet} status={status} />,
            )}
          </RowsCard>
        )}
      </ReadContent>
    </RefreshablePage>
  )
}

function WalletListItem({ wallet, status }: Required<WalletVerificationEntry>) {
  const navigation = useNavigation()
  return (
    <ListItem role="link" onPress={() => navigation.navigate('WalletVerification', wallet)}>
      <ListItem.Content title={wallet.walletEmail}>
        <VerificationBadge status={status} containerStyle={styles.badge} />
      </ListItem.Content>
      <ListItem.Chevron />
    </ListItem>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  badge: { alignSelf: 'flex-start', marginTop: gridSize(0.5) },
}))
