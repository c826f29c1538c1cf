import { useNavigation } from '@react-navigation/native'
import { StyleSheet } from 'react-native-unistyles'
import { ContentColumn } from '@/common/layout/ContentColumn'
import { EmptyState } from '@/common/reads/EmptyState'
import { PAGE_BY_PAGE } from '@/core/reading/paging'
import { goBackOrHome } from '@/core/screens/goBackOrHome'
import { Divider } from '@/design-system/atoms/Divider'
import { Typography } from '@/design-system/atoms/Typography'
import { useTranslation } from '@/i18n/useTranslation'
import { useGetVouchersInfiniteQueryOptions } from '@/store/api/vouchers'
import { PromotionScreen } from '../overview/PromotionScreen'
import { RedeemVoucherForm } from './RedeemVoucherForm'
import { VoucherCard } from './VoucherCard'

/** The player's vouchers, and the form for a code from elsewhere. */
export function VouchersScreen() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const vouchers = useGetVouchersInfiniteQueryOptions({ resultsPerPage: 20 }, { query: PAGE_BY_PAGE })

  return (
    <PromotionScreen
      group="profile.vouchers"
      hasNames={false}
      history={{
        query: vouchers,
        getItems: ({ data }) => data,
        getId: ({ voucherId }) => voucherId,
        renderItem: voucher => (
          <ContentColumn>
            <VoucherCard voucher={voucher} />
          </ContentColumn>
        ),
        ItemSeparatorComponent: Separator,
        empty: <EmptyState title={t('profile.vouchers.emptyStateTitle')} />,
        failure: {
          header: t('profile.vouchers.errorStateHeader'),
          informationText: t('profile.vouchers.errorStateInformationText'),
          goBack: () => goBackOrHome(navigation),
        },
      }}
      reads={[]}
    >
      <ContentColumn>
        <RedeemVoucherForm />
        <Typography.Display4 role="heading" style={styles.heading}>
          {t('profile.vouchers.vouchersHeader')}
        </Typography.Display4>
      </ContentColumn>
    </PromotionScreen>
  )
}

const Separator = () => (
  <ContentColumn>
    <Divider />
  </ContentColumn>
)

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  heading: { marginTop: gridSize(), fontWeight: 'bold' },
}))
