import { useQueryClient } from '@tanstack/react-query'
import { useRefreshByUser } from '@/core/reading/useRefreshByUser'
import { IconButton, type IconButtonProps } from '@/design-system/atoms/IconButton'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { refreshMissions } from './refreshMissions'

/** For the headers of places that can't be pulled down. */
export function MissionsRefreshButton({
  variant,
  onRefreshed,
}: Pick<IconButtonProps, 'variant'> & { onRefreshed?: () => void }) {
  const { t } = useTranslation()
  const client = useQueryClient()
  const { isRefetchingByUser, refetchByUser } = useRefreshByUser(() => refreshMissions(client).then(onRefreshed))
  return (
    <IconButton
      variant={variant}
      source={IconSource.ArrowClockwise}
      accessibilityLabel={t('common.reloadButton')}
      loading={isRefetchingByUser}
      onPress={() => void refetchByUser()}
    />
  )
}
