import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { config } from '@/brands/config'
import { ReadContent } from '@/common/reads/ReadContent'
import { PortalHubResourceItem, ResourceType } from '@/core/contentful/resourceKeys'
import { useContentfulResourceByCodename } from '@/core/contentful/useContentfulResourceByCodename'
import { useRichContent } from '@/core/contentful/useRichContent'
import { joinReads } from '@/core/reading/joinReads'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { HubNavigationCard } from './HubNavigationCard'
import { RichContent } from './RichContent'

const tag = config.CONTENTFUL_TAG_HUB
const hasHub = !!config.HOSTNAME_HUB && !!tag

type Resources = ReturnType<typeof useContentfulResourceByCodename>

/** A build without a hub has nothing to wait for. */
const toRead = ({ data, resources, isError, refetch }: Resources) => ({
  data: resources || !hasHub ? data : undefined,
  isError,
  refetch,
})

/** Leads from this brand to the operator's other products. Its content has a tag of its own. */
export function HubScreen() {
  const navigation = useNavigation()
  const hub = useContentfulResourceByCodename({ codename: ResourceType.PortalHub, tag }, { enabled: hasHub })
  const hero = useContentfulResourceByCodename(
    { codename: ResourceType.PortalHubHeroSection, tag },
    { enabled: hasHub },
  )
  const cards = useContentfulResourceByCodename(
    { codename: ResourceType.PortalHubNavigationCards, tag },
    { enabled: hasHub },
  )
  const content = hub.data[PortalHubResourceItem.PortalHubRichContent]?.reference
  const id = content?.__typename === 'RichContent' ? content.sys.id : ''
  const { data } = useRichContent({ id }, { enabled: hasHub && !!id })
  const title = hub.data[PortalHubResourceItem.PortalHubName]?.value ?? ''

  useEffect(() => navigation.setOptions({ title }), [navigation, title])

  return (
    <ReadContent
      read={joinReads({ heroSection: toRead(hero), navigationCards: toRead(cards) })}
      loader={<ActivityIndicator />}
    >
      {resources => (
        <RichContent
          items={(id && data?.richContent?.itemsCollection?.items) || []}
          header={
            <View style={styles.cards}>
              <HubNavigationCard type="casino" {...resources} />
              <HubNavigationCard type="sports" {...resources} />
              <HubNavigationCard type="dice" {...resources} />
            </View>
          }
        />
      )}
    </ReadContent>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  cards: { alignSelf: 'center', width: '100%', maxWidth: gridSize(89) },
}))
