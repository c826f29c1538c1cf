import { useReasonsNotAllowedToPlay } from '@/common/play/useReasonsNotAllowedToPlay'
import { Modal } from '@/common/sheets/Modal'
import { useWebsiteAssets } from '@/core/contentful/useWebsiteAssets'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { Button } from '@/design-system/atoms/Button'
import { useTranslation } from '@/i18n/useTranslation'

/** Tells a player why the casino is closed to him. */
export function NotAllowedToPlayModal() {
  const { t } = useTranslation()
  const { close } = useOwnScreen()
  const { error } = useWebsiteAssets()
  const { reason } = useReasonsNotAllowedToPlay()

  return (
    <Modal
      title={t('modals.notAllowedToPlay.title')}
      body={t('modals.notAllowedToPlay.informationText', { reason })}
      image={{ uri: error?.url }}
      dismiss={() => void close()}
    >
      <Button title={t('modals.notAllowedToPlay.closeButton')} onPress={() => void close()} />
    </Modal>
  )
}
