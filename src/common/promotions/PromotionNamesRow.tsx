import { MenuRow } from '@/common/layout/MenuRow'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { usePromotionConfigurationsRead } from './usePromotionConfigurations'

/**
 * A menu row that reads the operator's names again. It shows if they could not be read, as the rows with these names
 * are then missing.
 */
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
