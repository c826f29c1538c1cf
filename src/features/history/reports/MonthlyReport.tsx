import { useLocale } from '@/i18n/useLocale'
import { useTranslation } from '@/i18n/useTranslation'
import type { UserSummary } from '@/store/operations/transactions'
import { getMonthName } from '../period'
import { ReportFigures } from './ReportFigures'

type MonthlyReportProps = {
  data: UserSummary
  selectedYear: number
  /** From 0 for January. */
  selectedMonth: number
}

/** The figures of a month. */
export function MonthlyReport({ data, selectedYear, selectedMonth }: MonthlyReportProps) {
  const { t } = useTranslation()
  const month = getMonthName(selectedYear, selectedMonth, useLocale())
  return (
    <ReportFigures
      title={t('profile.history.monthlySummaryTitle', { selectedMonth: month, selectedYear })}
      figures={{
        totalLogins: data.totalLogins,
        initialBalance: data.initialBalance,
        finalBalance: data.finalBalance,
        totalDeposits: data.totalDepositAmount,
        totalWithdrawals: data.totalWithdrawalAmount,
        totalStake: data.totalBetAmount,
        totalWin: data.totalWinAmount,
        totalBonusesReceived: data.totalBonusAmount,
        net: data.net,
      }}
    />
  )
}
