import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { LinearGradient } from '@/design-system/atoms/LinearGradient'
import { Card } from '@/design-system/components/Card'

/** The frame of a match, also while it is on its way. */
export function SportEventCardContainer({ onPress, children }: { onPress?: () => void; children: ReactNode }) {
  return (
    <Card onPress={onPress} style={styles.card} contentContainerStyle={styles.content}>
      <View style={styles.accent}>
        <LinearGradient type="brand" />
      </View>
      {children}
    </Card>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  card: { marginHorizontal: gridSize(2), marginBottom: gridSize() },
  content: {
    alignItems: 'center',
    gap: gridSize(),
    padding: gridSize(2),
  },
  accent: { position: 'absolute', top: 0, left: 0, right: 0, height: 3 },
}))
