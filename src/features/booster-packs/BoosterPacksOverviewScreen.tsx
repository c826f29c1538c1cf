import { useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { EmptyState } from '@/common/reads/EmptyState'
import { PagedList } from '@/common/reads/PagedList'
import { Divider } from '@/design-system/atoms/Divider'
import { SegmentedControl } from '@/design-system/components/SegmentedControl'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { getGetPromotionCountsQueryKey } from '@/store/api/promotions'
import { getGetBoosterPackInfiniteQueryKey } from '@/store/booster-pack-client/api'
import { BoosterPackHistoryItem } from './BoosterPackHistoryItem'
import { BoosterPacksOverview } from './BoosterPacksOverview'
import { useBoosterPack } from './useBoosterPack'

/** The packs to open, and what earlier ones held. */
export function BoosterPacksOverviewScreen() {
  const { t } = useTranslation()
  const client = useQueryClient()
  const [boosterPacksFeatureName = ''] = usePromotionNames(['BoosterPacksName'])
  const values = { boosterPacksFeatureName }
  const [tab, setTab] = useState(0)
  const isHistory = tab === 1
  const history = useBoosterPack('Claimed', { enabled: isHistory })

  const refresh = () =>
    Promise.all(
      [getGetBoosterPackInfiniteQueryKey({ boosterPackStatus: 'Active' }), getGetPromotionCountsQueryKey()].map(
        queryKey => client.invalidateQueries({ queryKey }),
      ),
    )

  return (
    <PagedList
      read={history}
      getItems={({ boosterPacks }) => boosterPacks}
      getId={({ id }) => id}
      renderItem={pack => <BoosterPackHistoryItem boosterPack={pack} />}
      ItemSeparatorComponent={Divider}
      withCardSpacing={false}
      isHeaderOnly={!isHistory}
      onRefresh={refresh}
      empty={
        <EmptyState
          icon={IconSource.FlyingSaucer}
          title={t('profile.promotions.boosterpacks.historyEmptyStateTitle', values)}
        />
      }
      failure={{
        header: t('profile.promotions.boosterpacks.errorStateHeader', values),
        informationText: t('profile.promotions.boosterpacks.errorStateInformationText', values),
      }}
      header={
        <View style={isHistory && styles.history}>
          <SegmentedControl
            options={[t('profile.promotions.boosterpacks.activeTab'), t('profile.promotions.boosterpacks.historyTab')]}
            selectedIndex={tab}
            onChange={setTab}
          />
          {!isHistory && <BoosterPacksOverview />}
        </View>
      }
    />
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({ history: { paddingBottom: gridSize() } }))
