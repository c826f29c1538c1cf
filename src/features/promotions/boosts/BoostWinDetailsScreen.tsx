import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { capitalize } from '@/base/format/capitalize'
import { format } from '@/base/format/format'
import { UserAuthenticationWrapper } from '@/common/account/UserAuthenticationWrapper'
import { ContentColumn } from '@/common/layout/ContentColumn'
import { useBoostTypeName } from '@/common/promotions/useBoostTypeName'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { ReadContent } from '@/common/reads/ReadContent'
import { mapRead } from '@/core/reading/mapRead'
import { useParams } from '@/core/screens/useParams'
import { Stamp } from '@/design-system/atoms/Stamp'
import { Typography } from '@/design-system/atoms/Typography'
import { Card } from '@/design-system/components/Card'
import { SafeAreaScrollView } from '@/design-system/components/SafeAreaScrollView'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useFormatMoment } from '@/i18n/useFormatMoment'
import { useTranslation } from '@/i18n/useTranslation'
import { useGetBoosts } from '@/store/api/boosts'
import type { BoostOverviewEntry } from '@/store/operations/boosts'
import { usePayoutTypeLabel } from '../details/usePayoutTypeLabel'
import { BoostWinDetailsScreenContentLoader } from './BoostWinDetailsScreenContentLoader'
import { formatMultiplier } from './formatMultiplier'

export const BoostWinDetailsScreenWithAuthentication = () => (
  <UserAuthenticationWrapper>
    <BoostWinDetailsScreen />
  </UserAuthenticationWrapper>
)

function BoostWinDetailsScreen() {
  const { t } = useTranslation()
  const { boostId } = useParams('BoostWinDetailsScreen')
  const [boostFeatureName = ''] = usePromotionNames(['BoostName'])
  const boost = mapRead(useGetBoosts({ ids: [boostId] }), ({ boostsOverview }) => boostsOverview?.[0] ?? null)

  return (
    <SafeAreaScrollView edges={['left', 'right', 'bottom']}>
      <ContentColumn>
        <Card enableGutters>
          <ReadContent
            read={boost}
            loader={<BoostWinDetailsScreenContentLoader />}
            failure={{
              header: t('profile.promotions.boosts.boostWinDetails.errorStateHeader', { boostFeatureName }),
              informationText: t('profile.promotions.boosts.boostWinDetails.errorStateInformationText', {
                boostFeatureName,
              }),
            }}
          >
            {win => <BoostWin boost={win} />}
          </ReadContent>
        </Card>
      </ContentColumn>
    </SafeAreaScrollView>
  )
}

function BoostWin({ boost }: { boost: BoostOverviewEntry }) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const formatMoment = useFormatMoment()
  const [boostFeatureName = ''] = usePromotionNames(['BoostName'])
  const type = capitalize(useBoostTypeName(boost.boostType))
  const payoutType = usePayoutTypeLabel(boost.payoutType)
  const { payout = 0, payoutDate } = boost.boostUserState ?? {}

  return (
    <View style={styles.fields}>
      <Field label={t('profile.promotions.boosts.payoutAmountLabel')}>{format(payout, appLanguage)}</Field>
      <Field label={t('profile.promotions.boosts.boostTypeLabel', { boostFeatureName })}>
        {`${type} (${formatMultiplier(boost.factor, appLanguage)})`}
      </Field>
      <Field label={t('profile.promotions.boosts.payoutTypeLabel')}>{payoutType}</Field>
      {!!boost.startDate && (
        <Field label={t('profile.promotions.boosts.activatedLabel')}>{formatMoment(boost.startDate)}</Field>
      )}
      <Field label={t('profile.promotions.boosts.paidOutLabel')}>
        {formatMoment(payoutDate) ?? (
          <Stamp type="warning" label={t('profile.promotions.boosts.payoutPending')} containerStyle={styles.stamp} />
        )}
      </Field>
    </View>
  )
}

const Field = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.field}>
    <Typography.Subtitle1 type="secondary" style={styles.label}>
      {label}
    </Typography.Subtitle1>
    {typeof children === 'string' ? <Typography.Display6>{children}</Typography.Display6> : children}
  </View>
)

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  fields: { gap: gridSize(2) },
  field: { gap: gridSize(0.5) },
  label: { fontWeight: 'bold' },
  stamp: { alignSelf: 'flex-start' },
}))
