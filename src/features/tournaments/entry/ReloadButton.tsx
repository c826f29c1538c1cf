import { useAction } from '@/core/base/useAction'
import { Button } from '@/design-system/atoms/Button'
import { useTranslation } from '@/i18n/useTranslation'

/** Stands in for the buttons of a tournament in which nobody knows where the player stands. */
export function ReloadButton({ reload }: { reload: () => Promise<unknown> }) {
  const { t } = useTranslation()
  const { run, isRunning } = useAction({ run: reload, onError: () => {} })
  return <Button type="secondary" title={t('common.reloadButton')} loading={isRunning} onPress={() => run()} />
}
