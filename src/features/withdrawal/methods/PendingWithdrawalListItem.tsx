import { StyleSheet } from 'react-native-unistyles'
import { format } from '@/base/format/format'
import { formatDateTime } from '@/base/format/formatDateTime'
import { useGetPaymentMethodName } from '@/common/payments/useGetPaymentMethodName'
import { useLicence } from '@/core/settings/useLicence'
import { Button } from '@/design-system/atoms/Button'
import { Typography } from '@/design-system/atoms/Typography'
import { ListItem } from '@/design-system/components/ListItem'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { TaggedText } from '@/i18n/TaggedText'
import { useLocale } from '@/i18n/useLocale'
import { useTranslation } from '@/i18n/useTranslation'
import type { PendingWithdrawal } from '@/store/operations/withdrawals'
import { useCancelWithdrawal } from './useCancelWithdrawal'

/** A withdrawal on its way, with what the player needs to collect it and, where the licence allows, the way back. */
export function PendingWithdrawalListItem({ pendingWithdrawal }: { pendingWithdrawal: PendingWithdrawal }) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const { code } = useLocale()
  const { canCancelWithdrawals } = useLicence()
  const getName = useGetPaymentMethodName()
  const { run, isRunning } = useCancelWithdrawal(pendingWithdrawal)
  const { amount, timestamp, destination, pinCode } = pendingWithdrawal
  const money = format(amount, appLanguage)
  const cancel = t('profile.withdraw.pendingWithdrawalCancelButton')

  return (
    <ListItem disableGutters>
      <ListItem.Content title={money} caption={formatDateTime(timestamp * 1000, code)}>
        {!!destination && (
          <Typography.Subtitle1>
            <TaggedText
              textKey="profile.withdraw.pendingWithdrawalDestinationTitle"
              values={{ destination: getName(destination) }}
              tags={bold}
            />
          </Typography.Subtitle1>
        )}
        {!!pinCode && (
          <Typography.Subtitle1>
            <TaggedText textKey="profile.withdraw.pendingWithdrawalPinCodeTitle" values={{ pinCode }} tags={bold} />
          </Typography.Subtitle1>
        )}
      </ListItem.Content>
      {canCancelWithdrawals && (
        <Button
          type="secondary"
          title={cancel}
          // Each row has such a button.
          accessibilityLabel={`${cancel} ${money}`}
          loading={isRunning}
          onPress={() => run()}
        />
      )}
    </ListItem>
  )
}

const bold = { 0: (text: string) => <Typography.Subtitle1 style={styles.bold}>{text}</Typography.Subtitle1> }

const styles = StyleSheet.create({ bold: { fontWeight: 'bold' } })
