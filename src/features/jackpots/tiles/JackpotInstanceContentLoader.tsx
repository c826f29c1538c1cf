import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { ASPECT_RATIO } from './tileShape'

export const JackpotInstanceContentLoader = () => <View style={styles.block} />

const styles = StyleSheet.create(({ placeholder, radius }) => ({
  block: { width: '100%', aspectRatio: ASPECT_RATIO, borderRadius: radius.brand, backgroundColor: placeholder },
}))
