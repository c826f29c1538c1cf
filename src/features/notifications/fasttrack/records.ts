/** Where the marketing department's service runs for a brand. */
export type FasttrackConfig = { fusionUrl?: string; pusherKey?: string; pusherRegion?: string }

export type FasttrackLoginResponse = {
  Success?: boolean
  Data?: { Authentication?: { AuthToken?: string }; User?: { UserId?: number | string; IsTestUser?: boolean } }
}

/** A message of the marketing department. */
export type FasttrackNotification = {
  MessageId?: number | string
  /** "message" comes as a toast, "shoutout" fills the screen. */
  Event?: string
  Title?: string | null
  /** HTML. */
  Message?: string | null
  ImageUrl?: string | null
  MobileImageUrl?: string | null
  Data?: { MobileImage?: string | null } | null
  CTAButtonText?: string | null
  CTAButtonLink?: string | null
  CTAButton2Text?: string | null
  CTAButton2Link?: string | null
}

export type FasttrackNotificationList = { Data?: FasttrackNotification[] | null }
