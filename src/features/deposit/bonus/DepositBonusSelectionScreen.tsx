import { UserAuthenticationWrapper } from '@/common/account/UserAuthenticationWrapper'
import { NotAllowedToReceivePromotionsWrapper } from '@/common/permissions/NotAllowedToReceivePromotionsWrapper'
import { PromotionFrozenNote } from '@/common/promotions/freeze/PromotionFrozenNote'
import { EmptyState } from '@/common/reads/EmptyState'
import { ReadContent } from '@/common/reads/ReadContent'
import { useConfigurationSettings } from '@/core/settings/useConfigurationSettings'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { Grid } from '@/design-system/components/Grid'
import { SafeAreaScrollView } from '@/design-system/components/SafeAreaScrollView'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { DepositBonusCard } from './DepositBonusCard'
import { useClaimableDepositBonuses } from './useClaimableDepositBonuses'
import { useSelectedBonus } from './useSelectedBonus'

/** The bonuses that the next deposit may carry. */
export const DepositBonusSelectionScreen = () => (
  <UserAuthenticationWrapper>
    <NotAllowedToReceivePromotionsWrapper keyPrefix="profile.deposit.depositBonus">
      <BonusList />
    </NotAllowedToReceivePromotionsWrapper>
  </UserAuthenticationWrapper>
)

function BonusList() {
  const { t } = useTranslation()
  const hasBonuses = useConfigurationSettings()?.features?.bonusesEnabled
  const read = useClaimableDepositBonuses()
  const { bonus: selected } = useSelectedBonus()

  return (
    <SafeAreaScrollView header={t('profile.deposit.depositBonus.title')} edges={['right', 'bottom', 'left']}>
      <PromotionFrozenNote />
      {hasBonuses && (
        <ReadContent
          read={read}
          loader={<ActivityIndicator />}
          isEmpty={({ items }) => !items?.length}
          empty={
            <EmptyState
              icon={IconSource.FlyingSaucer}
              title={t('profile.deposit.depositBonus.emptyStateTitle')}
              description={t('profile.deposit.depositBonus.emptyStateDescription')}
            />
          }
        >
          {({ items }) => (
            <Grid minItemWidth={240}>
              {items?.map(bonus => (
                <DepositBonusCard key={bonus.id} bonus={bonus} isSelected={bonus.id === selected?.id} />
              ))}
            </Grid>
          )}
        </ReadContent>
      )}
    </SafeAreaScrollView>
  )
}
