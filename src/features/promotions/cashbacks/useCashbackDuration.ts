import { useLocale } from '@/i18n/useLocale'
import type { CashbackOverviewEntry } from '@/store/operations/cashbacks'
import { formatCashbackDuration, getCashbackVoucherDuration } from './cashbackRules'

export const useCashbackDuration = (cashback: CashbackOverviewEntry) => formatCashbackDuration(cashback, useLocale())

export const useCashbackVoucherDuration = (cashback: CashbackOverviewEntry) =>
  getCashbackVoucherDuration(cashback, useLocale())
