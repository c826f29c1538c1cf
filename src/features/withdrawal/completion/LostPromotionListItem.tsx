/*
 * Renders one row of the list of promotions that a withdrawal cancels, or the heading above a
 * group of them. The type of the entry decides which fields of the item hold its name and worth.
 * Plain kinds are mapped straight to a shared row, while boosts, cashbacks and free spins have
 * components of their own because they need hooks or more formatting. Amounts are formatted here
 * in the app language, so the shared rows receive finished text.
 */
import { StyleSheet } from 'react-native-unistyles'
import { format } from '@/base/format/format'
import { formatNumber, formatPercentage } from '@/base/format/number'
import { uncapitalize } from '@/base/format/uncapitalize'
import { getFreeSpinsDisplayType, getFreeSpinsRemainingValue } from '@/common/promotions/freeSpins'
import { useBoostInformation } from '@/common/promotions/useBoostInformation'
import { useMaxPayoutLabel } from '@/common/promotions/useMaxPayoutLabel'
import { Text } from '@/design-system/atoms/Text'
import { Typography } from '@/design-system/atoms/Typography'
import { ListItem } from '@/design-system/components/ListItem'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import { getTranslation } from '@/store/helpers/getTranslation'
import type { BoostOverviewEntry } from '@/store/operations/boosts'
import type { CashbackOverviewEntry } from '@/store/operations/cashbacks'
import type { FreeSpinsAward } from '@/store/operations/free-spins'
import { FontStylesV2 } from '@/theme'
import type { LostPromotion } from './lostPromotions'
import { PromotionAmountListItem, PromotionListItem } from './PromotionAmountListItem'

/** One promotion that a withdrawal cancels, with what it is worth. */
export function LostPromotionListItem({ type, item }: LostPromotion) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const toMoney = (amount: number) => format(amount, appLanguage)

  // Hooks must stay above this switch, so that a row calls the same ones whatever its type.
  // Checking the type also tells TypeScript which shape the item has.
  switch (type) {
    // Here the item is the heading text itself, not an object.
    case 'sectionHeader':
      return (
        <Typography.Display5 role="heading" style={styles.sectionHeader}>
          {item}
        </Typography.Display5>
      )
    case 'playthroughBonus':
      return <PromotionAmountListItem title={item.name} amount={toMoney(item.amount)} />
    case 'sportsBonus':
      return <PromotionAmountListItem title={item.bonusCampaign?.name ?? ''} amount={toMoney(item.currentBalance)} />
    case 'depositBonus':
      return <PromotionAmountListItem title={item.name} amount={toMoney(item.limit)} />
    case 'freeSpin':
      return <FreeSpinListItem freeSpin={item} />
    case 'boost':
      return <BoostListItem boost={item} />
    case 'cashback':
      return <CashbackListItem cashback={item} />
    // Uses the plain row, as keys are counted and not valued: 3 keys show as "3x". The row with an
    // amount would add the wording for a maximum.
    case 'purchaseKey':
      return (
        <PromotionListItem title={item.shopItemName}>
          <Text.Body2Bold>{`${formatNumber(item.numberOfKeys, appLanguage)}x`}</Text.Body2Bold>
        </PromotionListItem>
      )
    // Has no worth to show. Without an amount PromotionAmountListItem would call it unlimited, so
    // the plain row is used here.
    case 'boosterPackMission':
      return <PromotionListItem title={getTranslation(item.nameTranslations, appLanguage)} />
    // Equal vouchers share one row: with 3 vouchers of 5 the title gets the count 3 and the amount
    // 5, and the total at the end is 15.
    case 'voucher': {
      const { amount, count } = item
      return (
        <PromotionListItem title={t('profile.withdraw.voucherLabel', { count, amount: toMoney(amount) })}>
          <Text.Body2Bold>{toMoney(amount * count)}</Text.Body2Bold>
        </PromotionListItem>
      )
    }
  }
}

/**
 * A component rather than a case in the switch, because useBoostInformation may not be called
 * conditionally. If there is no maximum payout, the row says unlimited.
 */
function BoostListItem({ boost }: { boost: BoostOverviewEntry }) {
  const { factor, maxPayout } = useBoostInformation(boost)
  return <PromotionAmountListItem title={boost.name} stamp={factor} amount={maxPayout} />
}

function CashbackListItem({ cashback }: { cashback: CashbackOverviewEntry }) {
  const { appLanguage } = useAppLanguage()
  const { translatableName, guaranteedRtp, cashbackPercentage } = cashback
  // A guaranteed RTP takes precedence over the cashback percentage, even when it is 0. Both are in
  // percent, so 10 goes to the formatter as 0.1. The hook among the props is called on each
  // render; an early return above it would break the order of hooks.
  return (
    <PromotionAmountListItem
      title={getTranslation(translatableName, appLanguage)}
      stamp={formatPercentage((guaranteedRtp ?? cashbackPercentage) / 100, appLanguage)}
      amount={useMaxPayoutLabel(cashback)}
    />
  )
}

function FreeSpinListItem({ freeSpin }: { freeSpin: FreeSpinsAward }) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const { game, numberOfSpinsAwarded, numberOfSpinsUsed, stakePerSpin, totalValue = 0 } = freeSpin
  const value = getFreeSpinsRemainingValue(freeSpin)
  // The key is put together from the display type, so each type needs a caption in the
  // translations. The spins left never drop below zero: 10 awarded and 12 used give 0.
  const caption = t(
    `profile.promotions.freeSpins.freeSpinsType.${uncapitalize(getFreeSpinsDisplayType(freeSpin))}.caption`,
    {
      numberOfSpinsAwarded: formatNumber(Math.max(0, numberOfSpinsAwarded - numberOfSpinsUsed), appLanguage),
      stakePerSpin: format(stakePerSpin, appLanguage),
      countdownDurationInSeconds: freeSpin.countdownDurationInSeconds ?? 0,
      totalValue: format(totalValue, appLanguage),
    },
  )
  // Compared with undefined, so that a remaining value of 0 is still shown.
  return (
    <ListItem disableGutters>
      <ListItem.Content title={game?.name} titleStyle={FontStylesV2.Subtitle1} caption={caption} />
      {value !== undefined && <Text.Body2Bold>{format(value, appLanguage)}</Text.Body2Bold>}
    </ListItem>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  sectionHeader: { marginTop: gridSize(2), marginBottom: gridSize(0.5), fontWeight: 'bold' },
}))
