import { type Handlers, refuseAs } from './call'
import { forPlayer } from './forPlayer'

export const playingBreak: Handlers = {
  GetPlayingBreak: forPlayer(({ player }) => player.limitsState.playingBreak ?? ''),
  SetPlayingBreak: forPlayer(({ player, body: { endDate } }) => {
    if (endDate * 1000 < Date.now()) return refuseAs('EndDateInPast')
    if (endDate < (player.limitsState.playingBreak?.endDate ?? 0)) return refuseAs('StricterPlayingBreakAlreadyPresent')
    player.limitsState.playingBreak = {
      endDate,
      cancellationStatus: 'none',
      allowedToCancel: true,
      notAllowedToCancelReason: 'none',
    }
    player.startup.allowedGames = { isAllowedToPlay: false, reasonsNotAllowedToPlay: ['PlayingBreak'] }
    player.startup.allowedSports = { isAllowedToPlay: false, reasonsNotAllowedToPlay: ['PlayingBreak'] }
  }),
  RequestPlayingBreakCancellation: forPlayer(({ player: { limitsState } }) => {
    if (!limitsState.playingBreak) return refuseAs('NoActivePlayingBreak')
    if (!limitsState.playingBreak.allowedToCancel) return refuseAs('CancellationAlreadyRequested')
    Object.assign(limitsState.playingBreak, {
      cancellationStatus: 'requested',
      allowedToCancel: false,
      notAllowedToCancelReason: 'cancellationAlreadyRequested',
    })
  }),
}
