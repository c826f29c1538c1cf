import { type StyleProp, type TextStyle, View, type ViewProps } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Divider } from '@/design-system/atoms/Divider'
import { Typography } from '@/design-system/atoms/Typography'

type TextDividerProps = ViewProps & { text: string; textStyle?: StyleProp<TextStyle> }

export function TextDivider({ text, textStyle, style, ...rest }: TextDividerProps) {
  return (
    <View {...rest} style={[styles.row, style]}>
      <Divider style={styles.line} />
      <Typography.Subtitle1 type="tertiary" style={[styles.text, textStyle]}>
        {text}
      </Typography.Subtitle1>
      <Divider style={styles.line} />
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  row: { flexDirection: 'row', marginVertical: gridSize(2) },
  line: { flex: 1, alignSelf: 'center' },
  text: { marginHorizontal: gridSize(2), fontWeight: 'bold' },
}))
