import { createContext } from 'react'
import type { TextProps } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Typography } from '@/design-system/atoms/Typography'
import { useAnnouncement } from '@/design-system/hooks/useAnnouncement'

/** Only plain words are announced here. A component that writes the error finds out by this that it has to do so itself. */
export const IsFormError = createContext(false)

/** What is wrong with a form as a whole. */
export function FormError({ children, style, ...rest }: TextProps) {
  useAnnouncement(children)
  if (!children) return null
  return (
    <Typography.Subtitle1 role="alert" {...rest} style={[styles.text, style]}>
      <IsFormError value>{children}</IsFormError>
    </Typography.Subtitle1>
  )
}

const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  text: { marginBottom: gridSize(2), color: color.text['error-primary'] },
}))
