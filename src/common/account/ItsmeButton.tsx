import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { Button, type ButtonProps } from '@/design-system/atoms/Button'
import { IconSource } from '@/design-system/icons'
import { itsmeBrand } from './itsmeBrand'
import { useAuth0LinkSocialAccount } from './useAuth0LinkSocialAccount'

/** Links the player's itsme identity, or brings its address up to date. */
export function ItsmeButton(props: ButtonProps) {
  const { linkSocialAccount, linking } = useAuth0LinkSocialAccount()
  if (linking) {
    return (
      <View style={styles.spinner}>
        <ActivityIndicator size="small" />
      </View>
    )
  }
  return (
    <Button
      {...props}
      type="tertiary"
      iconLeft={IconSource.ItsmeWhite}
      iconSize={40}
      titleStyle={styles.title}
      style={styles.button}
      onPress={() => linkSocialAccount('Itsme')}
    />
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  spinner: { height: gridSize(7) },
  button: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 500,
    height: gridSize(7),
    borderRadius: itsmeBrand.radius,
    backgroundColor: itsmeBrand.color,
  },
  title: { color: itsmeBrand.onColor, fontWeight: '800', textTransform: 'none' },
}))
