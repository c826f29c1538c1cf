import type { TextProps } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Typography } from '@/design-system/atoms/Typography'
import { useAnnouncement } from '@/design-system/hooks/useAnnouncement'

/** What is wrong with a form as a whole. */
export function FormError({ children, style, ...rest }: TextProps) {
  useAnnouncement(children)
  if (!children) return null
  return (
    <Typography.Subtitle1 role="alert" {...rest} style={[styles.text, style]}>
      {children}
    </Typography.Subtitle1>
  )
}

const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  text: { marginBottom: gridSize(2), color: color.text['error-primary'] },
}))
