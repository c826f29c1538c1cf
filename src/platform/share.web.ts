import type { Share } from './share.types'

export const share: Share = async link => {
  if (!navigator.share) {
    await navigator.clipboard.writeText(link.url)
    return { isCopied: true }
  }
  await navigator.share(link).catch((error: Error) => {
    // The player closed the sheet.
    if (error.name !== 'AbortError') throw error
  })
  return { isCopied: false }
}
