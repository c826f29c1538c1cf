import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { format } from '@/base/format/format'
import { useLimitConfigurations } from '@/common/limits/useLimitConfigurations'
import { useBalanceLimitBlocksPlay } from '@/common/play/useBalanceLimitBlocksPlay'
import { useBalance } from '@/core/account/useBalance'
import { useLicence } from '@/core/settings/useLicence'
import { IconButton } from '@/design-system/atoms/IconButton'
import { Typography } from '@/design-system/atoms/Typography'
import { Card } from '@/design-system/components/Card'
import { IconSource } from '@/design-system/icons'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'

/** What the player can withdraw now, and what goes out by itself because it lies above the balance limit. */
export function WithdrawableBalance() {
  const { t } = useTranslation()
  const { hasAutomaticWithdrawal } = useLicence()
  const { data: balance } = useBalance()
  const hasBalanceLimits = !!useLimitConfigurations()?.balanceLimitConfigurations
  const { isBalanceLimitBlockingPlayEnabled } = useBalanceLimitBlocksPlay()
  const automatic = balance?.automaticWithdrawalBalance
  const isAutomaticShown =
    hasBalanceLimits && typeof automatic === 'number' && (automatic > 0 || !isBalanceLimitBlockingPlayEnabled)

  return (
    <>
      <BalanceCard
        title={t('profile.withdraw.withdrawableBalance')}
        description={t(
          hasAutomaticWithdrawal
            ? 'profile.withdraw.withdrawableBalanceDescriptionKSA'
            : 'profile.withdraw.withdrawableBalanceDescription',
        )}
        amount={balance && (balance.withdrawableCash ?? null)}
      />
      {isAutomaticShown && (
        <BalanceCard
          title={t('profile.withdraw.autoWithdrawableBalance')}
          description={t('profile.withdraw.autoWithdrawableBalanceDescription')}
          amount={automatic}
        />
      )}
    </>
  )
}

function BalanceCard({ title, description, amount }: { title: string; description: string; amount?: number | null }) {
  const { appLanguage } = useAppLanguage()
  const navigation = useNavigation()
  return (
    <Card enableGutters>
      <View style={styles.header}>
        <Card.Title style={styles.title}>{title}</Card.Title>
        <IconButton
          testID="WithdrawalIconButton"
          source={IconSource.Info}
          accessibilityLabel={title}
          onPress={() => navigation.navigate('AlertFormSheet', { title, description })}
          style={styles.button}
        />
      </View>
      <Typography.Display3 style={styles.amount}>
        {/* An amount that is not known yet is not 0. */}
        {amount === undefined ? '…' : format(amount, appLanguage)}
      </Typography.Display3>
    </Card>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: gridSize(),
    marginBottom: gridSize(),
  },
  title: { flexShrink: 1, marginBottom: 0 },
  // Its own room for the finger must not push the title down.
  button: { margin: -gridSize() },
  amount: { fontWeight: 'bold' },
}))
