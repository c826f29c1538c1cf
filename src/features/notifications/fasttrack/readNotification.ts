import { htmlToText } from '@/base/format/text'
import type { FasttrackNotification } from './records'

const isRecord = (value: unknown): value is object => typeof value === 'object' && value !== null

/** What the live channel delivers, as a text or parsed already; nothing for what cannot be a message. */
export function readNotification(data: unknown): FasttrackNotification | undefined {
  if (typeof data === 'string') {
    try {
      const parsed: unknown = JSON.parse(data)
      return typeof parsed === 'string' ? undefined : readNotification(parsed)
    } catch {
      return undefined
    }
  }
  return isRecord(data) && ['Title', 'Message', 'ImageUrl'].some(key => key in data) ? data : undefined
}

const trim = (text: unknown) => (typeof text === 'string' ? text.trim() : '')

/** What a message says and shows on its own screen. Its texts are HTML. */
export const getContent = ({ Title, Message, ImageUrl }: FasttrackNotification) => ({
  title: trim(Title),
  body: htmlToText(trim(Message)).trim(),
  imageUrl: trim(ImageUrl),
})

/** The picture alone, which stays until it is closed, or the words; nothing for a message that has neither. */
export function getToast(notification: FasttrackNotification) {
  const { MobileImageUrl, Data, ImageUrl } = notification
  // The picture made for phones goes first.
  const imageUrl = [MobileImageUrl, Data?.MobileImage, ImageUrl].map(trim).find(Boolean)
  if (imageUrl) return { type: 'image' as const, imageUrl, duration: 0 }
  const description = getContent(notification).body
  return description ? { description } : undefined
}
