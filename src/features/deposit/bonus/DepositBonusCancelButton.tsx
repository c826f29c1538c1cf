import { useNavigation } from '@react-navigation/native'
import { useBonusStore } from '@/core/preferences/useBonusStore'
import { refreshPromotions } from '@/core/reading/refreshes'
import { useWrite } from '@/core/writing/useWrite'
import { Button } from '@/design-system/atoms/Button'
import { useTranslation } from '@/i18n/useTranslation'
import { useCancelDepositBonusHook, useGetClaimableDepositBonusesHook } from '@/store/api/bonuses'

/** Gives a bonus up, once the player has confirmed. */
export function DepositBonusCancelButton({ depositBonusId }: { depositBonusId: number }) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const cancel = useCancelDepositBonusHook()
  const readBonuses = useGetClaimableDepositBonusesHook()
  const { run } = useWrite({
    changes: ['depositBonus', depositBonusId],
    run: () => cancel(depositBonusId),
    // It may also have been used or have expired.
    findDone: async () =>
      !(await readBonuses()).items?.some(({ id }) => id === depositBonusId) &&
      t('profile.promotions.promotionBundles.promoItem.errors.actionBundleHasTerminalState'),
    toastId: 'CancelDepositBonusToast',
    success: t('profile.deposit.depositBonus.cancelDepositBonusSuccessMessage'),
    refusal: { general: 'profile.deposit.depositBonus.cancelDepositBonusErrorMessage' },
    refresh: refreshPromotions,
    onSuccess() {
      const { selectedDepositBonusId, setSelectedDepositBonusId } = useBonusStore.getState()
      if (selectedDepositBonusId === depositBonusId) setSelectedDepositBonusId()
    },
  })

  return (
    <Button
      type="secondary"
      color="error"
      title={t('profile.deposit.depositBonus.cancelButton')}
      onPress={() =>
        navigation.navigate('AlertFormSheet', {
          title: t('profile.deposit.depositBonus.cancelBonusAlertTitle'),
          description: t('profile.deposit.depositBonus.cancelBonusAlertDescription'),
          confirmButtonText: t('profile.deposit.depositBonus.cancelButton'),
          cancelButtonText: t('profile.deposit.depositBonus.goBackButton'),
          onPressConfirm: run,
        })
      }
    />
  )
}
