import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'

/** A glow along the bottom of cards. */
export function GameCardAccentLine() {
  const accent = useUnistyles().theme.color.surface.gradient.accent['brand-stop_2-default']
  const clear = `${accent}00`
  return <LinearGradient colors={[clear, accent, clear]} start={left} end={right} style={styles.line} />
}

const left = { x: 0, y: 0.5 }
const right = { x: 1, y: 0.5 }

const styles = StyleSheet.create({ line: { position: 'absolute', bottom: 0, width: '100%', height: 1 } })
