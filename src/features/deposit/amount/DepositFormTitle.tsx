import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { getNameInSentence } from '@/common/payments/getNameInSentence'
import { IconButton } from '@/design-system/atoms/IconButton'
import { Typography } from '@/design-system/atoms/Typography'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import type { DepositPaymentMethod } from '@/store/operations/deposits'
import { isOneClickMethod } from '../methods/depositMethods'
import { usePaymentMethodName } from '../methods/usePaymentMethodName'

type DepositFormTitleProps = { depositMethod?: DepositPaymentMethod; isOneClickActive: boolean }

/** "Credit card deposit", but "Storten met creditcard": only the first word of a title has its capital. */
function useMethodTitle(depositMethod?: DepositPaymentMethod) {
  const { t } = useTranslation()
  const name = usePaymentMethodName(depositMethod)
  if (!depositMethod) return t('profile.depositButton')
  const getTitle = (methodName: string) => t('profile.deposit.methodDepositHeader', { methodName })
  const title = getTitle(name)
  return title.startsWith(name) ? title : getTitle(getNameInSentence(name, depositMethod.method))
}

/** Names the method; the one-click method explains itself. */
export function DepositFormTitle({ depositMethod, isOneClickActive }: DepositFormTitleProps) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const title = useMethodTitle(depositMethod)

  if (!isOneClickMethod(depositMethod?.method)) {
    return (
      <Typography.Display3 role="heading" style={styles.title}>
        {title}
      </Typography.Display3>
    )
  }
  return (
    <View style={styles.row}>
      <Typography.Display3 role="heading" style={[styles.title, styles.shrink]}>
        {t('profile.deposit.oneClickPaymentHeader')}
      </Typography.Display3>
      <IconButton
        source={IconSource.Info}
        accessibilityLabel={t('profile.deposit.oneClickPaymentInfoButtonAccessibilityLabel')}
        onPress={() => navigation.navigate('OneClickPaymentInfoFormSheet', { isOneClickActive })}
      />
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: gridSize() },
  title: { fontWeight: 'bold' },
  shrink: { flexShrink: 1 },
}))
