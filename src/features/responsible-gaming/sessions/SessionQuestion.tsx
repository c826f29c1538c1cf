import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Typography } from '@/design-system/atoms/Typography'

/** A question of the session form, above the ways to answer it. */
export const SessionQuestion = ({ question, children }: { question: string; children: ReactNode }) => (
  <View style={styles.question}>
    <Typography.Display6 role="heading" style={styles.text}>
      {question}
    </Typography.Display6>
    {children}
  </View>
)

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  question: { gap: gridSize(1.5) },
  text: { fontWeight: 'bold' },
}))
