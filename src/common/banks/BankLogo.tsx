import { View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { IconSource } from '@/design-system/icons'
import { getBankLogo } from './bankLogos'

type BankLogoProps = { bankId?: string | null; size?: number; logoSize?: number }

/** A bank's logo on a tile; a wallet for banks that the app does not know. */
export function BankLogo({ bankId, size = 40, logoSize = 24 }: BankLogoProps) {
  const { appearance } = useUnistyles().theme
  const logo = getBankLogo(bankId, appearance)
  return (
    <View testID={`bank-logo-${logo ?? IconSource.Wallet}`} style={[styles.tile, { width: size, height: size }]}>
      <IconSvg embed source={logo ?? IconSource.Wallet} size={logoSize} />
    </View>
  )
}

const styles = StyleSheet.create(({ color, radius }) => ({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.sm,
    backgroundColor: color.surface.secondary,
  },
}))
