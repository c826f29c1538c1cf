import { View, type ViewProps } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { StyleSheet } from 'react-native-unistyles'

type HeaderProps = ViewProps & { presentation?: string; withShadow?: boolean }

/** The bar of screens and sheets that draw their own. */
export function Header({ presentation, withShadow = true, style, ...rest }: HeaderProps) {
  const { top, left, right } = useSafeAreaInsets()
  const isSheet = presentation === 'formSheet'

  return (
    <View
      collapsable={false}
      {...rest}
      style={[styles.bar, !isSheet && styles.screen(top, left, right), withShadow && styles.shadow, style]}
    />
  )
}

const styles = StyleSheet.create(({ color, shadows, spacing: { gridSize } }) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: gridSize(),
    backgroundColor: color.surface['main-primary'],
  },
  screen: (top: number, left: number, right: number) => ({
    paddingTop: gridSize() + top,
    paddingLeft: left,
    paddingRight: right,
  }),
  shadow: { ...shadows.default },
}))
