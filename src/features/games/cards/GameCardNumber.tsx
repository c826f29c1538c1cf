import { StyleSheet } from 'react-native-unistyles'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { IconSource } from '@/design-system/icons'

/** The place of a game among the first ten. */
export function GameCardNumber({ number }: { number?: number }) {
  const source = IconSource[`Number${number}` as 'Number1']
  return source && <IconSvg source={source} width={number === 10 ? 96 : 80} height={80} style={styles.number} />
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  number: { position: 'absolute', left: 0, bottom: gridSize(6), pointerEvents: 'none' },
}))
