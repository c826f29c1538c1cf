import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { format } from '@/base/format/format'
import { formatNumber } from '@/base/format/number'
import { useLoyaltyCurrencyImage } from '@/common/loyalty/useLoyaltyCurrencyImage'
import { PromotionPayoutIcon } from '@/common/promotions/cards/PromotionPayoutIcon'
import { Image } from '@/design-system/atoms/Image'
import { Stamp } from '@/design-system/atoms/Stamp'
import { Typography } from '@/design-system/atoms/Typography'
import { Card } from '@/design-system/components/Card'
import { IconSource } from '@/design-system/icons'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useFormatMoment } from '@/i18n/useFormatMoment'
import { useTranslation } from '@/i18n/useTranslation'
import { getTranslation } from '@/store/helpers/getTranslation'
import type { CashbackOverviewEntry } from '@/store/operations/cashbacks'
import { usePayoutTypeLabel } from '../details/usePayoutTypeLabel'
import { getCashbackThumbnail } from './cashbackRules'
import { useCashbackVoucherDuration } from './useCashbackDuration'

const THUMBNAIL_SIZE = 56

/** A finished cashback with what it has paid. */
export function CashbackWinCard({ cashback }: { cashback: CashbackOverviewEntry }) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const payoutDate = useFormatMoment()(cashback.payoutDate)
  const payoutType = usePayoutTypeLabel(cashback.payoutType)
  const voucherDuration = useCashbackVoucherDuration(cashback)
  const thumbnail = getCashbackThumbnail(cashback.images)

  return (
    <Card enableGutters contentContainerStyle={styles.card}>
      <View style={styles.header}>
        {thumbnail && (
          <Image source={{ uri: thumbnail }} width={THUMBNAIL_SIZE} height={THUMBNAIL_SIZE} style={styles.thumbnail} />
        )}
        <View style={styles.titles}>
          <Stamp
            icon={IconSource.InfoFilled}
            type={cashback.hasBeenPaidOut ? 'success' : 'info'}
            label={t(
              `profile.promotions.cashback.${cashback.hasBeenPaidOut ? 'winsStatusPaidOut' : 'winsStatusPending'}`,
            )}
            containerStyle={styles.status}
          />
          <Typography.Display6 numberOfLines={2} style={styles.bold}>
            {getTranslation(cashback.translatableName, appLanguage)}
          </Typography.Display6>
        </View>
      </View>
      <Row label={t('profile.promotions.cashback.winsAmountLabel')}>
        <Amount cashback={cashback} />
      </Row>
      {payoutDate && <Row label={t('profile.promotions.cashback.winsPayoutDateLabel')}>{payoutDate}</Row>}
      <Row label={t('profile.promotions.cashback.winsPayoutTypeLabel')}>{payoutType}</Row>
      {voucherDuration && <Row label={t('profile.promotions.cashback.voucherDurationLabel')}>{voucherDuration}</Row>}
    </Card>
  )
}

function Amount({ cashback: { accruedAmount, payoutType } }: { cashback: CashbackOverviewEntry }) {
  const { appLanguage } = useAppLanguage()
  const { icon } = useUnistyles().theme.color
  const currencyImage = useLoyaltyCurrencyImage()?.imageSourcePath
  const isLoyalty = payoutType === 'LoyaltySpendablePoints'
  const amount = isLoyalty ? formatNumber(accruedAmount, appLanguage) : format(accruedAmount, appLanguage)
  return (
    <View style={styles.amount}>
      <Typography.Subtitle1 style={styles.amountText}>{`+ ${amount}`}</Typography.Subtitle1>
      {isLoyalty && (
        <PromotionPayoutIcon
          icon={IconSource.Coins}
          imageSource={currencyImage}
          color={icon['success-primary']}
          size={20}
        />
      )}
    </View>
  )
}

const Row = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.row}>
    <Typography.Subtitle1 type="tertiary">{label}</Typography.Subtitle1>
    {typeof children === 'string' ? (
      <Typography.Subtitle1 style={styles.value}>{children}</Typography.Subtitle1>
    ) : (
      children
    )}
  </View>
)

const styles = StyleSheet.create(({ color, radius, spacing: { gridSize } }) => ({
  card: { gap: gridSize() },
  header: { flexDirection: 'row', alignItems: 'center', gap: gridSize(1.5), marginBottom: gridSize(0.5) },
  thumbnail: { borderRadius: radius.thumbnail },
  titles: { flex: 1, gap: gridSize(0.5) },
  status: { alignSelf: 'flex-start' },
  bold: { fontWeight: 'bold' },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: gridSize(2) },
  value: { flexShrink: 1, textAlign: 'right' },
  amount: { flexDirection: 'row', alignItems: 'center', gap: gridSize(0.5) },
  amountText: { fontWeight: 'bold', color: color.text['success-primary'] },
}))
