import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Typography } from '@/design-system/atoms/Typography'
import { SafeAreaView } from '@/platform/SafeAreaView'

/** A titled row of the calendar. */
export const PromoCalendarSection = ({ title, children }: { title: string; children: ReactNode }) => (
  <View>
    <SafeAreaView edges={['left', 'right']}>
      <Typography.Display5 role="heading" numberOfLines={1} style={styles.title}>
        {title}
      </Typography.Display5>
    </SafeAreaView>
    {children}
  </View>
)

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  title: { paddingHorizontal: gridSize(2), fontWeight: 'bold' },
}))
