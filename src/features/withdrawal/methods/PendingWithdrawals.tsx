import { Fragment } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import { ReadContent } from '@/common/reads/ReadContent'
import { Divider } from '@/design-system/atoms/Divider'
import { Card } from '@/design-system/components/Card'
import { useTranslation } from '@/i18n/useTranslation'
import { PendingWithdrawalListItem } from './PendingWithdrawalListItem'
import { getWithdrawalKey, useGetPendingWithdrawals } from './useGetPendingWithdrawals'

/** The money on its way out, if there is any. */
export function PendingWithdrawals() {
  const { t } = useTranslation()
  return (
    <ReadContent
      read={useGetPendingWithdrawals()}
      loader={null}
      failure={{
        header: t('profile.withdraw.pendingWithdrawalsHeader'),
        informationText: t('common.somethingWentWrongErrorMessage'),
      }}
    >
      {withdrawals => (
        <Card enableGutters contentContainerStyle={styles.card}>
          <Card.Title role="heading">{t('profile.withdraw.pendingWithdrawalsHeader')}</Card.Title>
          {withdrawals.map((withdrawal, index) => (
            <Fragment key={getWithdrawalKey(withdrawal)}>
              {index > 0 && <Divider />}
              <PendingWithdrawalListItem pendingWithdrawal={withdrawal} />
            </Fragment>
          ))}
        </Card>
      )}
    </ReadContent>
  )
}

// The last row brings room of its own.
const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({ card: { paddingBottom: gridSize(0.5) } }))
