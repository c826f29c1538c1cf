import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { ButtonColumn } from '@/common/layout/ButtonColumn'
import { Typography } from '@/design-system/atoms/Typography'
import { FormSheetScrollView } from '@/design-system/components/FormSheetScrollView'

type PromotionBundleSheetProps = {
  title: string
  description?: string
  /** Above the title. */
  picture?: ReactNode
  buttons: ReactNode
  /** Only as high as its content. */
  isLow?: boolean
  children?: ReactNode
}

/** A sheet on the way to a reward: what it is about, the rewards, and the next steps. */
export const PromotionBundleSheet = ({
  title,
  description,
  picture,
  buttons,
  isLow = false,
  children,
}: PromotionBundleSheetProps) => (
  <FormSheetScrollView androidMinHeight={isLow ? 'none' : 'screen'} contentContainerStyle={styles.column}>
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
    <ButtonColumn>{buttons}</ButtonColumn>
  </FormSheetScrollView>
)

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  column: { gap: gridSize(2) },
  texts: { gap: gridSize(), marginBottom: gridSize() },
  text: { fontWeight: 'bold', textAlign: 'center' },
}))
