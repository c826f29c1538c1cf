import { StyleSheet } from 'react-native-unistyles'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { EmptyState } from '@/common/reads/EmptyState'
import { ReadContent } from '@/common/reads/ReadContent'
import { mapRead } from '@/core/reading/mapRead'
import { mergePages } from '@/core/reading/mergePages'
import { useRefreshOnFocus } from '@/core/reading/useRefreshOnFocus'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { BoosterPackCarousel } from './BoosterPackCarousel'
import { useBoosterPack } from './useBoosterPack'

/** The packs to open. */
export function BoosterPacksOverview() {
  const { t } = useTranslation()
  const [boosterPacksFeatureName = ''] = usePromotionNames(['BoosterPacksName'])
  const values = { boosterPacksFeatureName }
  const read = useBoosterPack('Active')
  const packs = mapRead(read, ({ pages }) =>
    mergePages(
      pages.map(({ boosterPacks }) => boosterPacks),
      ({ id }) => id,
    ),
  )
  // A pack may have been given meanwhile. Those in view stay as they are, as one may have just been opened.
  useRefreshOnFocus(() => (packs.data?.length ? undefined : packs.refetch()))

  return (
    <ReadContent
      read={packs}
      loader={<ActivityIndicator />}
      empty={
        <EmptyState
          icon={IconSource.FlyingSaucer}
          title={t('profile.promotions.boosterpacks.emptyStateTitle', values)}
          description={t('profile.promotions.boosterpacks.emptyStateDescription', values)}
        />
      }
      failure={{
        header: t('profile.promotions.boosterpacks.errorStateHeader', values),
        informationText: t('profile.promotions.boosterpacks.errorStateInformationText', values),
        containerStyle: styles.failure,
      }}
    >
      {shown => <BoosterPackCarousel key={read.dataUpdatedAt} packs={shown} />}
    </ReadContent>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({ failure: { paddingTop: gridSize(4) } }))
