import { read, write } from '@/store/operation'
import type { SetPlayingBreakRequest, UserPlayingBreak } from '@/store/records/playing-break'

export const playingBreak = {
  /** Empty when no break is in force. */
  GetPlayingBreak: read('/account/playingbreak').answer<UserPlayingBreak | ''>(),
  SetPlayingBreak: write('POST', '/account/playingbreak').body<SetPlayingBreakRequest>(),
  RequestPlayingBreakCancellation: write('DELETE', '/account/playingbreak').body<{ reason: string }>(),
}
