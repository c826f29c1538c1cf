import type {
  ENotAllowedToCancelReasonType,
  EPlayingBreakCancellationStatus,
  EPlayingBreakUserOptionReasonType,
} from '@/base/enums'
import { read, write } from '@/store/operation'
import type { UnixSeconds } from '@/store/records/common'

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

export const playingBreak = {
  /** Empty when no break is in force. */
  GetPlayingBreak: read('/account/playingbreak').answer<UserPlayingBreak | ''>(),
  SetPlayingBreak: write('POST', '/account/playingbreak').body<SetPlayingBreakRequest>(),
  RequestPlayingBreakCancellation: write('DELETE', '/account/playingbreak').body<{ reason: string }>(),
}
