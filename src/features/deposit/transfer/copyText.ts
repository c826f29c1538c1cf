import { setStringAsync } from 'expo-clipboard'
import { useToasts } from '@/design-system/toasts/useToasts'
import { translate } from '@/i18n/useTranslation'

/** Puts a text on the clipboard and says so. */
export async function copyText(text: string) {
  const isCopied = await setStringAsync(text).catch(() => false)
  const description = isCopied
    ? translate('profile.deposit.spainStaticBankTransfer.copySuccess', { text })
    : translate('profile.deposit.spainStaticBankTransfer.copyError')
  useToasts.getState().show({ description }, { type: isCopied ? 'success' : 'error', id: 'SpainBankTransferCopyToast' })
}
