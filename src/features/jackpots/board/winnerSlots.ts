import { truncate } from '@/base/format/text'
import type { OperatorJackpotHistoryEntry } from '@/store/operations/operator-jackpots'

export const MAX_JACKPOT_WINNERS_AMOUNT = 5
const MAX_JACKPOT_WINNERS_TEXT_LENGTH = 14

/** The numbers by which a board knows them. */
export const RiveWinnerGender = { None: 0, Male: 1, Female: 2 } as const

export function getRiveWinnerGender(isMale?: boolean | null) {
  if (isMale === undefined || isMale === null) return RiveWinnerGender.None
  return isMale ? RiveWinnerGender.Male : RiveWinnerGender.Female
}

export type WinnerWords = {
  money: (amount: number) => string
  moment: (seconds: number) => string
  province: (province: string) => string
}

/** What a board shows of the winners of one jackpot, by the names of its properties; places without a winner are emptied. */
export function getWinnerSlots(type: string, winners: OperatorJackpotHistoryEntry[], words: WinnerWords) {
  const slots: Record<string, string | number> = {}
  for (let place = 1; place <= MAX_JACKPOT_WINNERS_AMOUNT; place++) {
    const entry = winners[place - 1]
    const { isMale, province } = entry?.winner?.userInfo ?? {}
    slots[`${type}WinnerName${place}`] = truncate(entry?.winner?.displayName ?? '', MAX_JACKPOT_WINNERS_TEXT_LENGTH)
    slots[`${type}WinnerAmount${place}`] = entry ? words.money(entry.value) : ''
    slots[`${type}WinnerDate${place}`] = entry ? words.moment(entry.finishTimestamp ?? 0) : ''
    slots[`${type}WinnerGender${place}`] = getRiveWinnerGender(isMale)
    slots[`${type}WinnerProvince${place}`] = province ? words.province(province) : ''
  }
  return slots
}
