import type {
  ENotAllowedToCancelReasonType,
  EPlayingBreakCancellationStatus,
  EPlayingBreakUserOptionReasonType,
} from '@/store/enums'
import type { UnixSeconds } from './common'

/** The voluntary pause from cash games and deposits. */
export type UserPlayingBreak = {
  endDate: UnixSeconds
  cancellationStatus: EPlayingBreakCancellationStatus
  allowedToCancel: boolean
  notAllowedToCancelReason: ENotAllowedToCancelReasonType
}

export type SetPlayingBreakRequest = {
  endDate: UnixSeconds
  reasonType: EPlayingBreakUserOptionReasonType
  reason: string | null
}
