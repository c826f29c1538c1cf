import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Typography } from '@/design-system/atoms/Typography'
import { FormSheetScrollView } from '@/design-system/components/FormSheetScrollView'
import { SheetFooter } from '@/design-system/components/SheetFooter'

type PromotionBundleSheetProps = {
  title: string
  description?: string
  /** Above the title. */
  picture?: ReactNode
  buttons: ReactNode
  children?: ReactNode
}

/** A sheet on the way to a reward: what it is about, the rewards, and the next steps. */
export const PromotionBundleSheet = ({ title, description, picture, buttons, children }: PromotionBundleSheetProps) => (
  <FormSheetScrollView androidMinHeight="none" contentContainerStyle={styles.column}>
    {picture}
    <View style={styles.texts}>
      <Typography.Display3 role="heading" style={styles.text}>
        {title}
      </Typography.Display3>
      {!!description && (
        <Typography.Display6 type="secondary" style={styles.text}>
          {description}
        </Typography.Display6>
      )}
    </View>
    {children}
    <SheetFooter>{buttons}</SheetFooter>
  </FormSheetScrollView>
)

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  column: { gap: gridSize(2) },
  texts: { gap: gridSize(), marginBottom: gridSize() },
  text: { fontWeight: 'bold', textAlign: 'center' },
}))
