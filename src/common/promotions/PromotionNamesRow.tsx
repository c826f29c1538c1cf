import { MenuRow } from '@/common/layout/MenuRow'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { usePromotionConfigurationsRead } from './usePromotionConfigurations'

/** Reads the operator's names anew, in a menu that has to do without the rows that bear them. */
export function PromotionNamesRow() {
  const { t } = useTranslation()
  const { data, isError, refetch } = usePromotionConfigurationsRead()
  if (data || !isError) return null
  return (
    <MenuRow
      hasChevron={false}
      icon={IconSource.ArrowClockwise}
      title={t('common.reloadButton')}
      onPress={() => void refetch()}
    />
  )
}
