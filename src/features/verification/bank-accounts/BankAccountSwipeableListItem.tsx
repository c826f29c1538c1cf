import { useNavigation } from '@react-navigation/native'
import { memo, useRef } from 'react'
import type { SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import type { EVerificationStatus } from '@/base/enums'
import { VerificationBadge } from '@/common/account/VerificationBadge'
import { BankLogo } from '@/common/banks/BankLogo'
import { format, getBankId } from '@/common/banks/iban'
import { ListItem } from '@/design-system/components/ListItem'
import { SwipeableItem } from '@/design-system/components/SwipeableItem'
import { IconSource } from '@/design-system/icons'

type BankAccountSwipeableListItemProps = { bankAccountNumber: string; status: EVerificationStatus }

/** An account with its state; swiped to the left it can be removed. */
export const BankAccountSwipeableListItem = memo(function BankAccountSwipeableListItem({
  bankAccountNumber,
  status,
}: BankAccountSwipeableListItemProps) {
  const navigation = useNavigation()
  const { icon, surface } = useUnistyles().theme.color
  const row = useRef<SwipeableMethods>(null)

  function archive() {
    navigation.navigate('ArchiveBankAccount', { bankAccountNumber })
    row.current?.close()
  }

  return (
    <SwipeableItem
      ref={row}
      rightAction={{
        icon: IconSource.Trash,
        tintColor: icon['error-tertiary'],
        backgroundColor: surface['error-primary'],
        onSwipe: archive,
      }}
    >
      <ListItem
        role="link"
        onPress={() => navigation.navigate('BankAccountVerification', { bankAccountNumber })}
        style={styles.row}
      >
        <BankLogo bankId={getBankId(bankAccountNumber)} />
        <ListItem.Content title={format(bankAccountNumber)}>
          <VerificationBadge status={status} containerStyle={styles.badge} />
        </ListItem.Content>
        <ListItem.Chevron />
      </ListItem>
    </SwipeableItem>
  )
})

const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  row: { backgroundColor: color.surface['main-primary'] },
  badge: { alignSelf: 'flex-start', marginTop: gridSize(0.5) },
}))
