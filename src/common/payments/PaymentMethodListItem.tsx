import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Stamp } from '@/design-system/atoms/Stamp'
import { ListItem } from '@/design-system/components/ListItem'
import { IconSource } from '@/design-system/icons'
import { type MethodLogos, useMethodLogo } from './useMethodLogo'

type PaymentMethodListItemProps = {
  method: MethodLogos
  name: string
  isForTestUsers?: boolean
  /** Stands in for a logo. */
  icon?: ReactNode
  onPress: () => void
}

/** A way to pay or to be paid, to choose from a list. */
export function PaymentMethodListItem({
  method,
  name,
  isForTestUsers = false,
  icon,
  onPress,
}: PaymentMethodListItemProps) {
  const logo = useMethodLogo(method)
  return (
    <ListItem role="button" disableGutters onPress={onPress} style={styles.row}>
      {logo ? <ListItem.Image {...logo} /> : icon || <NoLogo />}
      <ListItem.Content title={name}>
        {isForTestUsers && (
          <Stamp type="info" variant="highlight" label="Test-user only" containerStyle={styles.stamp} />
        )}
      </ListItem.Content>
      <ListItem.Chevron />
    </ListItem>
  )
}

/** Keeps the names of all methods in line. */
const NoLogo = () => (
  <View style={styles.tile}>
    <IconSvg source={IconSource.CreditCard} />
  </View>
)

const styles = StyleSheet.create(({ color, radius, spacing: { gridSize } }) => ({
  // As high as a row with a logo: some methods have none.
  row: { minHeight: gridSize(8) },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    width: gridSize(5),
    height: gridSize(5),
    borderRadius: radius.sm,
    backgroundColor: color.surface.secondary,
  },
  stamp: { alignSelf: 'flex-start', marginTop: gridSize(0.5) },
}))
