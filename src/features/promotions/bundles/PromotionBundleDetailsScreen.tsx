import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { UserAuthenticationWrapper } from '@/common/account/UserAuthenticationWrapper'
import { PromotionFrozenNote } from '@/common/promotions/freeze/PromotionFrozenNote'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { EmptyState } from '@/common/reads/EmptyState'
import { ReadContent } from '@/common/reads/ReadContent'
import { useParams } from '@/core/screens/useParams'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { Typography } from '@/design-system/atoms/Typography'
import { Grid } from '@/design-system/components/Grid'
import { SafeAreaScrollView } from '@/design-system/components/SafeAreaScrollView'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import type { ActionBundleOverviewEntry } from '@/store/operations/action-bundles'
import { PromotionBundleDetailsFooter } from './PromotionBundleDetailsFooter'
import { PromotionBundleItem } from './PromotionBundleItem'
import { PromotionBundleTermsAndConditions } from './PromotionBundleTermsAndConditions'
import { usePromotionBundle } from './usePromotionBundle'
import { usePromotionBundlePickSelection } from './usePromotionBundlePickSelection'

export const PromotionBundleDetailsScreenWithAuthentication = () => (
  <UserAuthenticationWrapper>
    <PromotionBundleDetailsScreen />
  </UserAuthenticationWrapper>
)

/** The rewards of one bundle, to pick from. */
function PromotionBundleDetailsScreen() {
  const { t } = useTranslation()
  const [actionBundlesName = ''] = usePromotionNames(['ActionBundles'])
  return (
    <ReadContent
      read={usePromotionBundle()}
      loader={<ActivityIndicator />}
      empty={
        <EmptyState
          icon={IconSource.FlyingSaucer}
          title={t('profile.promotions.promotionBundles.emptyStateTitle', { actionBundlesName })}
        />
      }
    >
      {bundle => <Rewards bundle={bundle} />}
    </ReadContent>
  )
}

function Rewards({ bundle }: { bundle: NonNullable<ActionBundleOverviewEntry['actionBundle']> }) {
  const { t } = useTranslation()
  const { promotionBundleId } = useParams('PromotionBundleDetails')
  const { actions = [] } = bundle
  const maximumClaimableActions = Math.min(bundle.maximumClaimableActions ?? 1, actions.length)
  const { pickedIds, isPicked, togglePick, isMultiPick } = usePromotionBundlePickSelection(maximumClaimableActions)

  return (
    <View style={styles.screen}>
      <SafeAreaScrollView>
        <View style={styles.column}>
          <PromotionFrozenNote />
          {isMultiPick && (
            <Typography.Display6 type="tertiary">
              {t('profile.promotions.promotionBundles.promoItem.selectUpTo', { count: maximumClaimableActions })}
            </Typography.Display6>
          )}
          <View role={isMultiPick ? 'group' : 'radiogroup'}>
            <Grid minItemWidth={280}>
              {actions.map((action, index) => (
                <PromotionBundleItem
                  key={`${action.actionId}-${index}`}
                  action={action}
                  isMultiPick={isMultiPick}
                  isPicked={isPicked(action.actionId)}
                  onTogglePick={() => togglePick(action.actionId)}
                />
              ))}
            </Grid>
          </View>
          <PromotionBundleTermsAndConditions termsAndConditions={bundle.termsAndConditions} />
        </View>
      </SafeAreaScrollView>
      <PromotionBundleDetailsFooter
        promotionBundleId={promotionBundleId}
        maximumClaimableActions={maximumClaimableActions}
        actions={actions}
        pickedIds={pickedIds}
      />
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  screen: { flex: 1 },
  column: { gap: gridSize(2) },
}))
