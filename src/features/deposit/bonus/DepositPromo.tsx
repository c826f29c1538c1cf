import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { format } from '@/base/format/format'
import { PromotionFrozenNote } from '@/common/promotions/freeze/PromotionFrozenNote'
import { usePromotionFrozenGuard } from '@/common/promotions/freeze/usePromotionFrozenGuard'
import { usePromotionCounts } from '@/common/promotions/usePromotionCounts'
import { useAuthenticatedStartupRead } from '@/core/account/useAuthenticatedStartup'
import { useBonusStore } from '@/core/preferences/useBonusStore'
import { Button } from '@/design-system/atoms/Button'
import { IconButton } from '@/design-system/atoms/IconButton'
import { Typography } from '@/design-system/atoms/Typography'
import { ListItem } from '@/design-system/components/ListItem'
import { Note } from '@/design-system/components/Note'
import { IconSource } from '@/design-system/icons'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import type { ClaimableDepositBonus } from '@/store/operations/bonuses'
import { getBonusAmount, isBelowMinimum } from './bonusRules'
import { useClaimableDepositBonuses } from './useClaimableDepositBonuses'
import { useSelectedBonus } from './useSelectedBonus'

/** The bonus that the deposit will carry, or one that it could. */
export function DepositPromo({ depositAmount }: { depositAmount?: number }) {
  const startup = useAuthenticatedStartupRead()
  const { data, isLoading } = useClaimableDepositBonuses()
  const { bonus } = useSelectedBonus()
  const [offer] = data?.items ?? []
  const isAwaited = isLoading || (offer && startup.isLoading)
  // Where no card comes after all, its room stays: without it the button would move up.
  const count = usePromotionCounts()?.claimableDepositBonusesCount
  const [hasRoom] = useState(isAwaited && count !== 0)
  if (isAwaited || !startup.data?.allowedToReceivePromotions?.isAllowed || !offer)
    return hasRoom ? <AwaitedBonus /> : null

  return (
    <>
      <PromotionFrozenNote />
      {bonus ? <ChosenBonus bonus={bonus} depositAmount={depositAmount} /> : <BonusOffer name={offer.name} />}
    </>
  )
}

/** Keeps the room of the card, which would push the button away from under a finger. */
function AwaitedBonus() {
  const isChosen = useBonusStore(state => state.selectedDepositBonusId !== undefined)
  return (
    <View aria-hidden importantForAccessibility="no-hide-descendants" style={[styles.card, styles.awaited]}>
      <View style={styles.row}>
        <ListItem.IconSvg source={IconSource.Gift} />
        <ListItem.Content title=" " caption=" " />
      </View>
      {!isChosen && <Button type="disabled" title=" " />}
    </View>
  )
}

function ChosenBonus({ bonus, depositAmount }: { bonus: ClaimableDepositBonus; depositAmount?: number }) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const setBonusId = useBonusStore(state => state.setSelectedDepositBonusId)
  const isTooLow = isBelowMinimum(bonus, depositAmount)
  const amount = getBonusAmount(bonus, depositAmount)

  return (
    <>
      {isTooLow && (
        <Note
          variant="warning"
          title={t('profile.deposit.depositBonus.noteTitle')}
          description={t('profile.deposit.depositBonus.highDepositRequiredNoteBody')}
        />
      )}
      <View style={styles.card}>
        <View style={styles.row}>
          <ListItem.IconSvg source={IconSource.Gift} />
          <ListItem.Content
            title={t(
              `profile.deposit.depositBonus.${isTooLow ? 'depositBonusConditionNotMet' : 'depositBonusApplied'}`,
              {
                bonusName: bonus.name,
              },
            )}
          >
            {amount !== undefined && (
              <Typography.Subtitle2 style={styles.amount}>
                {t('profile.deposit.depositBonus.depositBonusAmountLabel', { amount: format(amount, appLanguage) })}
              </Typography.Subtitle2>
            )}
            {typeof bonus.minimalValidDeposit === 'number' && (
              <Typography.Subtitle2>
                {t('profile.deposit.depositBonus.minimumDepositLabel', {
                  minimumDepositAmount: format(bonus.minimalValidDeposit, appLanguage),
                })}
              </Typography.Subtitle2>
            )}
          </ListItem.Content>
          <IconButton
            source={IconSource.Trash}
            accessibilityLabel={t('common.controls.clear')}
            onPress={() => setBonusId()}
          />
        </View>
      </View>
    </>
  )
}

function BonusOffer({ name }: { name: string }) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const guard = usePromotionFrozenGuard()
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <ListItem.IconSvg source={IconSource.Gift} />
        <ListItem.Content title={t('profile.deposit.depositBonus.availableBonusLabel')} caption={name} />
      </View>
      <Button
        testID="addBonusButton"
        color="info"
        title={t('profile.deposit.depositBonus.addBonusLabel')}
        onPress={() => guard(() => navigation.navigate('DepositBonusSelection'))}
      />
    </View>
  )
}

const styles = StyleSheet.create(({ color, radius, spacing: { gridSize } }) => ({
  card: {
    gap: gridSize(2),
    padding: gridSize(2),
    borderWidth: 1,
    borderRadius: radius.brand,
    borderColor: color.border.info,
    backgroundColor: color.surface['info-tertiary'],
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: gridSize(1.5) },
  awaited: { opacity: 0 },
  amount: { fontWeight: 'bold', color: color.text['success-primary'] },
}))
