import type { ReactNode } from 'react'
import { View, type ViewProps } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Typography } from '@/design-system/atoms/Typography'

type SessionQuestionProps = Pick<ViewProps, 'onLayout'> & { question: string; children: ReactNode }

/** A question of the session form, above the ways to answer it. */
export const SessionQuestion = ({ question, onLayout, children }: SessionQuestionProps) => (
  <View onLayout={onLayout} style={styles.question}>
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
