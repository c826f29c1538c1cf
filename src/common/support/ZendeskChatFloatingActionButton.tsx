import { FloatingActionButton, type FloatingActionButtonProps } from '@/design-system/atoms/FloatingActionButton'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'

/** Opens the support chat from the corner of a screen. */
export function ZendeskChatFloatingActionButton(props: Partial<FloatingActionButtonProps>) {
  const { t } = useTranslation()
  return (
    <FloatingActionButton
      icon={IconSource.Zendesk}
      color="error"
      accessibilityLabel={t('profile.responsibleGaming.depositLimits.openChatButton')}
      {...props}
    />
  )
}
