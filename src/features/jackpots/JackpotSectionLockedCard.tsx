import { Image } from 'expo-image'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { ContentBlock } from '@/common/content/ContentBlock'
import { FeatureLockedCard } from '@/common/permissions/FeatureLockedCard'
import { ResourceType } from '@/core/contentful/resourceKeys'
import { useContentfulResourceByCodename } from '@/core/contentful/useContentfulResourceByCodename'
import { viaOrigin } from '@/platform/outside'
import type { PromotionPreference } from '@/store/operations/settings'

/** Takes the place of jackpots that the player has not opted in to. */
export function JackpotSectionLockedCard({ permissionPreference }: { permissionPreference: PromotionPreference }) {
  const { data } = useContentfulResourceByCodename({ codename: ResourceType.Permissions })
  const picture = data.permissionJackpotsImageMobile?.asset
  return (
    <ContentBlock>
      <View style={styles.box}>
        {picture && (
          <Image
            source={{ uri: viaOrigin(picture) }}
            accessibilityLabel=""
            contentFit="cover"
            blurRadius={40}
            style={beyondEdges}
          />
        )}
        <View style={styles.shade} />
        <FeatureLockedCard permissionPreference={permissionPreference} cardStyle={styles.card} />
      </View>
    </ContentBlock>
  )
}

/** A blur grows pale at the edges of its picture. */
const beyondEdges = { position: 'absolute', inset: -40 } as const

const styles = StyleSheet.create(({ color, placeholder, radius, spacing: { gridSize } }) => ({
  box: {
    alignItems: 'center',
    overflow: 'hidden',
    padding: gridSize(2),
    borderRadius: radius.brand,
    backgroundColor: placeholder,
  },
  shade: { position: 'absolute', inset: 0, opacity: 0.5, backgroundColor: color['dark-constant'] },
  card: { width: '100%', maxWidth: 400 },
}))
