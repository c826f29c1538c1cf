import type { ReactNode } from 'react'
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Typography } from '@/design-system/atoms/Typography'
import { useAnnouncement } from '@/design-system/hooks/useAnnouncement'
import { IconSource } from '@/design-system/icons'

export type ErrorStateProps = {
  header?: string
  informationText?: string
  containerStyle?: StyleProp<ViewStyle>
  headerStyle?: StyleProp<TextStyle>
  informationTextStyle?: StyleProp<TextStyle>
  /** The ways on, below the texts. */
  children?: ReactNode
}

/** Takes the place of content that could not be shown. */
export function ErrorState({
  header,
  informationText,
  containerStyle,
  headerStyle,
  informationTextStyle,
  children,
}: ErrorStateProps) {
  const { icon } = useUnistyles().theme.color
  useAnnouncement(header, informationText)
  return (
    <View style={[styles.container, containerStyle]}>
      <View style={styles.message} role="alert">
        <IconSvg source={IconSource.Error} color={icon['error-primary']} size={80} style={styles.icon} />
        {!!header && <Typography.Display4 style={[styles.header, headerStyle]}>{header}</Typography.Display4>}
        {!!informationText && (
          <Typography.Subtitle1 type="secondary" style={[styles.information, informationTextStyle]}>
            {informationText}
          </Typography.Subtitle1>
        )}
      </View>
      {children}
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  container: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: gridSize(2) },
  message: { alignItems: 'center', paddingHorizontal: '15%', paddingBottom: gridSize(4) },
  icon: { marginBottom: gridSize(2) },
  header: { fontWeight: 'bold', textAlign: 'center' },
  information: { marginTop: gridSize(2), textAlign: 'center' },
}))
