import { View } from 'react-native'
import Animated, { FadeInUp, FadeOutUp } from 'react-native-reanimated'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { useAnnouncement } from '@/design-system/hooks/useAnnouncement'
import { BlurView } from '@/platform/BlurView'
import { getToastColors } from './getToastColors'
import { ToastContent, type ToastContentProps } from './ToastContent'
import { useToastStage } from './useToastStage'

/** The card of every toast but the picture. */
export function Toast({ marginTop, ...rest }: ToastContentProps & { marginTop: number }) {
  const { theme } = useUnistyles()
  const { background, border } = getToastColors(theme, rest.type)
  const isHeard = useToastStage(stage => stage.isHeard)
  useAnnouncement(...(isHeard ? [] : [rest.title, rest.description]))

  return (
    <Animated.View
      role="alert"
      aria-live={isHeard ? 'off' : undefined}
      entering={FadeInUp}
      exiting={FadeOutUp}
      style={[styles.place, { marginTop }]}
    >
      {/* Android keeps the colours with which a view comes in, even if another toast has taken the place of this one. */}
      <View style={[styles.card, { backgroundColor: background, borderColor: border, borderWidth: border ? 1 : 0 }]}>
        {rest.type === 'blurred' && <BlurView />}
        <ToastContent {...rest} />
      </View>
    </Animated.View>
  )
}

const styles = StyleSheet.create(({ radius, spacing: { gridSize } }) => ({
  place: { marginHorizontal: gridSize(2) },
  card: { overflow: 'hidden', borderRadius: radius.xl },
}))
