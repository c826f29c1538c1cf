import { useTranslation } from '@/i18n/useTranslation'
import type { AnnualUserReport } from '@/store/operations/account'
import { ReportFigures } from './ReportFigures'

/** The figures of a year. */
export function TransactionReport({ report, selectedYear }: { report: AnnualUserReport; selectedYear: number }) {
  const { t } = useTranslation()
  return (
    <ReportFigures
      title={t('profile.history.summaryTitle', { selectedYear })}
      figures={{
        initialBalance: report.initialBalance,
        finalBalance: report.finalBalance,
        totalDeposits: report.totalDeposits,
        totalWithdrawals: report.totalWithdrawals,
        totalStake: report.totalStake,
        totalWin: report.totalWin,
        totalBonusesReceived: report.totalBonusesReceived,
      }}
    />
  )
}
