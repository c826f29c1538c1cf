import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { StyleSheet } from 'react-native-unistyles'
import { isPhoneWidth } from '@/common/banners/bannerSizes'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import {
  ResourceType,
  SPLASH_BANNER_DESKTOP_ASPECT_RATIO,
  SPLASH_BANNER_MOBILE_ASPECT_RATIO,
  SplashQuizAssets,
} from '@/core/contentful/resourceKeys'
import { useContentfulResourceByCodename } from '@/core/contentful/useContentfulResourceByCodename'
import { Auth0ScreenHint } from '@/core/session/login-page/Auth0ScreenHint'
import { useAuth0Authorize } from '@/core/session/login-page/useAuth0Authorize'
import { Pressable } from '@/design-system/atoms/Pressable'
import { useAuthStore } from '@/login/useAuthStore'
import { RiveView } from '@/platform/RiveView'

/** The animated way to the quiz; it takes no room until its file has loaded. */
export function SplashQuizSection() {
  const isPhone = isPhoneWidth(useWindowDimensions().width)
  const { data: assets } = useContentfulResourceByCodename({ codename: ResourceType.SplashBanner })
  const key = isPhone ? SplashQuizAssets.SplashBannerMobileRive : SplashQuizAssets.SplashBannerDesktopRive
  const source = assets?.[key]?.asset
  return source?.endsWith('.riv') ? <SplashBanner key={source} source={source} isPhone={isPhone} /> : null
}

function SplashBanner({ source, isPhone }: { source: string; isPhone: boolean }) {
  const navigation = useNavigation()
  const [name] = usePromotionNames(['SplashQuizName'])
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const { authorize } = useAuth0Authorize()
  const { left, right } = useSafeAreaInsets()
  const [hasLoaded, setHasLoaded] = useState(false)
  const openQuiz = () => navigation.navigate('Splash')

  function press() {
    if (isLoggedIn) openQuiz()
    else void authorize({ screenHint: Auth0ScreenHint.Login }, { onSuccess: openQuiz })
  }

  return (
    <View style={[styles.place(left, right), !hasLoaded && styles.loading]}>
      <Pressable
        role="button"
        accessibilityLabel={name}
        disabled={!hasLoaded}
        testID="SplashQuizSection"
        onPress={press}
        style={[
          styles.banner,
          { aspectRatio: isPhone ? SPLASH_BANNER_MOBILE_ASPECT_RATIO : SPLASH_BANNER_DESKTOP_ASPECT_RATIO },
        ]}
      >
        <RiveView source={source} fit="fill" onChange={handle => setHasLoaded(!!handle)} style={styles.animation} />
      </Pressable>
    </View>
  )
}

const styles = StyleSheet.create(({ radius, spacing: { gridSize } }) => ({
  place: (left: number, right: number) => ({
    width: '100%',
    paddingLeft: gridSize(2) + left,
    paddingRight: gridSize(2) + right,
    paddingVertical: gridSize(),
  }),
  banner: { width: '100%', overflow: 'hidden', borderRadius: radius.brand },
  // The file loads in its own size, but out of sight and out of the way.
  loading: { position: 'absolute', opacity: 0, pointerEvents: 'none' },
  animation: { position: 'absolute', inset: 0, pointerEvents: 'none' },
}))
