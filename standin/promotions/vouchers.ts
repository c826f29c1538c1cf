import type { VoucherEntry } from '@/store/records/vouchers'
import { DAY, inSeconds } from './parts'

export const createVouchers = (): VoucherEntry[] => [
  { voucherId: 141, amount: 10, expiresOn: inSeconds(7 * DAY), status: 'Available', code: 'SUNNY2026DAY' },
  { voucherId: 142, amount: 5, status: 'Available', code: 'HARVEST5EURO' },
]
