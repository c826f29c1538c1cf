import type { Share } from '../share.types'

export const share = jest.fn<ReturnType<Share>, Parameters<Share>>(async () => ({ isCopied: false }))
