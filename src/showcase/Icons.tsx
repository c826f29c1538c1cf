import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Typography } from '@/design-system/atoms/Typography'
import { IconSource } from '@/design-system/icons'
import { Example } from './Example'

export function Icons() {
  return (
    <Example name="IconSvg">
      {Object.entries(IconSource).map(([name, source]) => (
        <View key={name} style={styles.icon}>
          <IconSvg source={source} size={40} />
          <Typography.Subtitle2 numberOfLines={1}>{name}</Typography.Subtitle2>
        </View>
      ))}
    </Example>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  icon: { width: gridSize(12), alignItems: 'center', gap: gridSize(0.5) },
}))
