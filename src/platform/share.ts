import { Share as ShareSheet } from 'react-native'
import type { Share } from './share.types'

export const share: Share = async ({ title, url }) => {
  await ShareSheet.share({ title, message: url }, { dialogTitle: title })
  return { isCopied: false }
}
