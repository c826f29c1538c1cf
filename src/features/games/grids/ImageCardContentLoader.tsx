import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Card } from '@/design-system/components/Card'
import { getImageCardHeight } from './imageCardSize'

type ImageCardContentLoaderProps = { width: number; variant?: string | null; style?: StyleProp<ViewStyle> }

export const ImageCardContentLoader = ({ width, variant, style }: ImageCardContentLoaderProps) => (
  <Card style={[styles.card, { width, height: getImageCardHeight(width, variant) }, style]} />
)

const styles = StyleSheet.create(({ placeholder }) => ({ card: { backgroundColor: placeholder } }))
