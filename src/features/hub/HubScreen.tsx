import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { ErrorStateActions } from '@/common/ErrorStateActions'
import { PortalHubResourceItem, ResourceType } from '@/core/contentful/resourceKeys'
import { useContentfulResourceByCodename } from '@/core/contentful/useContentfulResourceByCodename'
import { useRichContent } from '@/core/contentful/useRichContent'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { SafeAreaScrollView } from '@/design-system/components/SafeAreaScrollView'
import { config } from '@/platform/config'
import { HubNavigationCard } from './HubNavigationCard'
import { RichContent } from './RichContent'

const tag = config.CONTENTFUL_TAG_HUB
const hasHub = !!config.HOSTNAME_HUB && !!tag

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

  if (hero.isLoading || cards.isLoading || hero.isError || cards.isError) {
    return (
      <SafeAreaScrollView>
        {hero.isLoading || cards.isLoading ? (
          <ActivityIndicator />
        ) : (
          <ErrorStateActions reload={() => Promise.all([hub.refetch(), hero.refetch(), cards.refetch()])} />
        )}
      </SafeAreaScrollView>
    )
  }

  const resources = { navigationCards: cards.data, heroSection: hero.data }
  return (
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
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  cards: { alignSelf: 'center', width: '100%', maxWidth: gridSize(89) },
}))
