import { useEffect } from 'react'
import Animated, { FadeIn } from 'react-native-reanimated'
import { StyleSheet } from 'react-native-unistyles'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { useTranslation } from '@/i18n/useTranslation'
import { backButton } from '@/platform/backButton'
import { useLogoutStore } from './useLogout'

/** Lies over the app while a player leaves: on a bad connection that takes a moment, in which nothing else may begin. */
export function LogoutCover() {
  const { t } = useTranslation()
  const isLeaving = useLogoutStore(state => !!state.leaving)
  useEffect(() => (isLeaving ? backButton.onPress(() => true) : undefined), [isLeaving])

  if (!isLeaving) return null
  return (
    <Animated.View entering={FadeIn} style={styles.cover}>
      <ActivityIndicator aria-label={t('profile.logOutButton')} />
    </Animated.View>
  )
}

const styles = StyleSheet.create(({ color }) => ({
  cover: { position: 'absolute', inset: 0, backgroundColor: color.surface.root, opacity: 0.8 },
}))
