import { Typography } from '@/design-system/atoms/Typography'
import { useTranslation } from '@/i18n/useTranslation'
import { useSelectedBonus } from '../bonus/useSelectedBonus'

/** Says that a quick deposit leaves the chosen bonus for another one. */
export function WithoutBonusLine() {
  const { t } = useTranslation()
  const { bonus, isLoading } = useSelectedBonus()
  if (!bonus && !isLoading) return null
  return <Typography.Subtitle2>{t('profile.deposit.depositBonus.quickDepositWithoutBonusLabel')}</Typography.Subtitle2>
}
