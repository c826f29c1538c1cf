import { useToasts } from '@/design-system/toasts/useToasts'
import { translate } from '@/i18n/useTranslation'

export const showChatError = () =>
  useToasts
    .getState()
    .show(
      { description: translate('common.somethingWentWrongErrorMessage') },
      { type: 'error', id: 'OpenZendeskErrorToast' },
    )
