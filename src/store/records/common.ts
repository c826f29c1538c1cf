import type { ELanguage } from '@/base/enums'

/** Unix seconds, possibly with a fraction. */
export type UnixSeconds = number

/** The paging block of a list answer; pages count from 0. */
export type PagingDetails = {
  currentPage?: number
  pageSize?: number
  /** Entries in the whole list. */
  totalItems?: number
}

/** One language of a text that the back end translates itself. */
export type Translation = { language: ELanguage; content: string }

/** A picture, animation or video; absent or without an address when there is none. */
export type MediaReference = {
  imageSourcePath?: string
  /** A tiny preview, shown until the picture is there. */
  thumbHash?: string
}

/** The body of a refusal, unless the back end sends a bare text. */
export type ApiError = {
  code: number | string
  message: string
  /** Which refusal it is; a value of the operation's own enum. */
  type?: string
  errorReason?: string
  errorType?: string
}
