import { useState } from 'react'
import { UserAuthenticationWrapper } from '@/common/account/UserAuthenticationWrapper'
import { PickerInput } from '@/common/forms/PickerInput'
import { useParams } from '@/core/screens/useParams'
import { useConfigurationSettings } from '@/core/settings/useConfigurationSettings'
import { useLicence } from '@/core/settings/useLicence'
import { useTranslation } from '@/i18n/useTranslation'
import { HistoryList } from '../HistoryList'
import { AnnualSummary } from '../reports/AnnualSummary'
import { MonthlySummary } from '../reports/MonthlySummary'
import { useHistoryRange } from '../useHistoryRange'
import { TransactionListItem } from './TransactionListItem'
import { TransactionListItemContentLoader } from './TransactionListItemContentLoader'
import { useTransactionHistory } from './useTransactionHistory'

export const TransactionsScreenWithAuthentication = () => (
  <UserAuthenticationWrapper>
    <TransactionsScreen />
  </UserAuthenticationWrapper>
)

const summaries = { transactions: undefined, annual: <AnnualSummary />, monthly: <MonthlySummary /> }

function TransactionsScreen() {
  const { t } = useTranslation()
  const { hasMoneyReports } = useLicence()
  const isBonusesEnabled = !!useConfigurationSettings()?.features.bonusesEnabled
  const range = useHistoryRange(useParams('Transactions'))
  const [view, setView] = useState<keyof typeof summaries>('transactions')

  const views = [
    { value: 'transactions', label: t('profile.history.transactionOverviewSegmentedControl') },
    { value: 'annual', label: t('profile.history.annualSummarySegmentedControl') },
    { value: 'monthly', label: t('profile.history.monthlySummarySegmentedControl') },
  ]

  return (
    <HistoryList
      read={useTransactionHistory(range)}
      range={range}
      header={
        hasMoneyReports && (
          <PickerInput
            accessibilityLabel={t('profile.transactionsListItemTitle')}
            options={views}
            selectedValue={view}
            onValueChange={value => setView(value as keyof typeof summaries)}
          />
        )
      }
      summary={hasMoneyReports ? summaries[view] : undefined}
      renderItem={transaction => <TransactionListItem transaction={transaction} isBonusesEnabled={isBonusesEnabled} />}
      placeholder={<TransactionListItemContentLoader isBonusesEnabled={isBonusesEnabled} />}
      empty={t('profile.history.transactionsEmptyStateTitle')}
    />
  )
}
