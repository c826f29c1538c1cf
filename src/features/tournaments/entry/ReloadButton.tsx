import { useAction } from '@/base/useAction'
import { Button } from '@/design-system/atoms/Button'
import { useTranslation } from '@/i18n/useTranslation'

/** Replaces the buttons of a tournament if the player's status in it could not be read. */
export function ReloadButton({ reload }: { reload: () => Promise<unknown> }) {
  const { t } = useTranslation()
  const { run, isRunning } = useAction({ run: reload, onError: () => {} })
  return <Button type="secondary" title={t('common.reloadButton')} loading={isRunning} onPress={() => run()} />
}
