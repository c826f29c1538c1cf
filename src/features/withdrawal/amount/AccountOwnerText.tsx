import { StyleSheet } from 'react-native-unistyles'
import { Typography } from '@/design-system/atoms/Typography'
import { useTranslation } from '@/i18n/useTranslation'
import type { WithdrawalMethod } from '../methods/findMethod'

type AccountOwnerTextProps = { method: WithdrawalMethod; accountHolderName?: string }

/** Whose account receives the money. The name of the account's holder is preferred to the name in the method. */
export function AccountOwnerText({
  method: { ownerFirstName, ownerLastName },
  accountHolderName,
}: AccountOwnerTextProps) {
  const { t } = useTranslation()
  const name = accountHolderName || [ownerFirstName, ownerLastName].filter(Boolean).join(' ')
  if (!name) return null
  return (
    <Typography.Subtitle1 style={styles.text}>
      {t('profile.withdraw.bankAccountOwnerText', { name })}
    </Typography.Subtitle1>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({ text: { marginBottom: gridSize(2) } }))
