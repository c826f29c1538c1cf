import { StyleSheet } from 'react-native-unistyles'
import { Image } from '@/design-system/atoms/Image'

const SIZE = 300

/** The picture of a card that invites a new player. Negative margins make up for the empty edges of the file. */
export const OnboardingPicture = ({ image }: { image?: string }) => (
  <Image source={{ uri: image }} width={SIZE} height={SIZE} resizeMode="contain" style={styles.picture} />
)

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  picture: { alignSelf: 'center', marginTop: -gridSize(6), marginBottom: -gridSize(4) },
}))
