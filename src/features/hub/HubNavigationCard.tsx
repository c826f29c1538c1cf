import { Image } from 'expo-image'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { useContentfulLink } from '@/common/content/useContentfulLink'
import { isCallToAction } from '@/core/contentful/guards'
import {
  PortalHubHeroSectionResourceItem as Hero,
  PortalHubNavigationCardsResourceItem as Cards,
} from '@/core/contentful/resourceKeys'
import type { useContentfulResourceByCodename } from '@/core/contentful/useContentfulResourceByCodename'
import { Button } from '@/design-system/atoms/Button'
import { viaOrigin } from '@/platform/outside'

type Resources = ReturnType<typeof useContentfulResourceByCodename>['data']

const keys = {
  casino: {
    background: Cards.PortalHubCasinoBackgroundMobile,
    logo: Cards.PortalHubCasinoLogo,
    buttonText: Cards.PortalHubCasinoButtonText,
    button: Hero.PortalHubCasinoButtonAndroid,
  },
  sports: {
    background: Cards.PortalHubSportsBackgroundMobile,
    logo: Cards.PortalHubSportsLogo,
    buttonText: Cards.PortalHubSportsButtonText,
    button: Hero.PortalHubSportsButtonAndroid,
  },
  dice: {
    background: Cards.PortalHubDiceBackgroundMobile,
    logo: Cards.PortalHubDiceLogo,
    buttonText: Cards.PortalHubDiceButtonText,
    button: Hero.PortalHubDiceButtonAndroid,
  },
}

type HubNavigationCardProps = { type: keyof typeof keys; navigationCards: Resources; heroSection: Resources }

/** The way to one of the operator's products. */
export function HubNavigationCard({ type, navigationCards, heroSection }: HubNavigationCardProps) {
  const openLink = useContentfulLink()
  const { background, logo, buttonText, button } = keys[type]
  const action = heroSection[button]?.reference
  const link = isCallToAction(action) ? action.link : undefined
  const picture = toSource(navigationCards[background]?.asset)

  return (
    <View style={styles.card}>
      <Image source={picture} accessibilityLabel="" contentFit="cover" style={StyleSheet.absoluteFillObject} />
      <View style={styles.panel}>
        <Image source={picture} accessibilityLabel="" contentFit="cover" blurRadius={35} style={beyondEdges} />
        <View style={styles.logo}>
          <Image
            source={toSource(navigationCards[logo]?.asset)}
            accessibilityLabel=""
            contentFit="contain"
            style={fill}
          />
        </View>
        {link && <Button mini title={navigationCards[buttonText]?.value ?? ''} onPress={() => openLink(link)} />}
      </View>
    </View>
  )
}

const toSource = (address?: string) => (address ? { uri: viaOrigin(address) } : null)

/** A blur grows pale at the edges of its picture. */
const beyondEdges = { position: 'absolute', inset: -40 } as const
const fill = { width: '100%', height: '100%' } as const

const styles = StyleSheet.create(({ placeholder, radius, spacing: { gridSize } }) => ({
  card: { width: '100%', aspectRatio: 343 / 190, overflow: 'hidden', backgroundColor: placeholder },
  panel: {
    position: 'absolute',
    top: 12,
    bottom: 0,
    left: 0,
    width: '50%',
    alignItems: 'center',
    justifyContent: 'center',
    gap: gridSize(),
    paddingHorizontal: gridSize(),
    overflow: 'hidden',
    borderTopRightRadius: radius.brand,
  },
  logo: { width: '65%', aspectRatio: 127 / 108 },
}))
