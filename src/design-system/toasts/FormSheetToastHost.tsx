import { View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { FormSheetSafeAreaView } from '@/design-system/atoms/FormSheetSafeAreaView'
import { useIsCovered } from '@/design-system/hooks/useIsCovered'
import { ToastProvider } from './ToastProvider'

/**
 * Shows toasts inside a sheet, unless a full screen hides it; touches beside them reach the content. Comes after the
 * sheet's content.
 */
export function FormSheetToastHost() {
  const { gridSize } = useUnistyles().theme.spacing
  const isCovered = useIsCovered()
  if (isCovered) return null
  return (
    <View pointerEvents="box-none" style={styles.cover}>
      <FormSheetSafeAreaView pointerEvents="box-none">
        <ToastProvider marginTop={gridSize(2)} />
      </FormSheetSafeAreaView>
    </View>
  )
}

const styles = StyleSheet.create({ cover: { position: 'absolute', inset: 0 } })
