import { useBonusStore } from '@/core/preferences/useBonusStore'
import { Typography } from '@/design-system/atoms/Typography'
import { useTranslation } from '@/i18n/useTranslation'

/** Says that a quick deposit leaves the chosen bonus for another one. */
export function WithoutBonusLine() {
  const { t } = useTranslation()
  const isBonusChosen = useBonusStore(state => state.selectedDepositBonusId !== undefined)
  if (!isBonusChosen) return null
  return <Typography.Subtitle2>{t('profile.deposit.depositBonus.quickDepositWithoutBonusLabel')}</Typography.Subtitle2>
}
