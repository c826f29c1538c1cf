import type { VoucherEntry } from '@/store/operations/vouchers'
import type { EVoucherStatus } from '../../src/base/enums'
import { DAY, inSeconds } from './parts'

/** Their codes can be typed: the app's field takes 16 digits. */
export const createVouchers = (): VoucherEntry[] => [
  { voucherId: 141, amount: 10, expiresOn: inSeconds(7 * DAY), status: 'Available', code: '6204881533971042' },
  { voucherId: 142, amount: 5, status: 'Available', code: '7318402659940873' },
]

/** Cards from a shop: they are in nobody's list until their code is typed in. */
export const shopVouchers = new Map([
  ['4821730955126604', 25],
  ['1111222233334444', 15],
])

const outcomes: EVoucherStatus[] = ['Used', 'Used', 'Expired', 'Used', 'Revoked', 'RevokedAndReawarded', 'NotOrdered']

/** What everybody has had before: one for each of the last months, the newest first. */
export const createPastVouchers = (): VoucherEntry[] =>
  Array.from({ length: 24 }, (_, month) => ({
    voucherId: 1400 + month,
    amount: [5, 10, 20, 7.5][month % 4]!,
    expiresOn: inSeconds(-(month * 30 + 4) * DAY),
    status: outcomes[month % outcomes.length]!,
    code: `602974183355${1400 + month}`,
  }))
