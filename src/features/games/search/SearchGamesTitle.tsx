import { StyleSheet } from 'react-native-unistyles'
import { Typography } from '@/design-system/atoms/Typography'

export const SearchGamesTitle = ({ children }: { children: string }) => (
  <Typography.Display5 role="heading" style={styles.title}>
    {children}
  </Typography.Display5>
)

const styles = StyleSheet.create(({ spacing }) => ({ title: { margin: spacing.gridSize() } }))
