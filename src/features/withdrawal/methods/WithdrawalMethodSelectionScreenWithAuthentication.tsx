import { useQueryClient } from '@tanstack/react-query'
import { Fragment, type ReactNode } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import { UserAuthenticationWrapper } from '@/common/account/UserAuthenticationWrapper'
import { ContentColumn } from '@/common/layout/ContentColumn'
import { PaymentMethodListItemContentLoader } from '@/common/payments/PaymentMethodListItemContentLoader'
import { useReasonNotAllowedToPlayAction } from '@/common/play/useReasonNotAllowedToPlayAction'
import { ReadContent } from '@/common/reads/ReadContent'
import { SupportNote } from '@/common/support/SupportNote'
import { refreshMoney } from '@/core/reading/refreshes'
import { useRefreshByUser } from '@/core/reading/useRefreshByUser'
import { useLicence } from '@/core/settings/useLicence'
import { Button } from '@/design-system/atoms/Button'
import { Divider } from '@/design-system/atoms/Divider'
import { RefreshControl } from '@/design-system/atoms/RefreshControl'
import { Card } from '@/design-system/components/Card'
import { Note } from '@/design-system/components/Note'
import { SafeAreaScrollView } from '@/design-system/components/SafeAreaScrollView'
import { useTranslation } from '@/i18n/useTranslation'
import { useGetWithdrawalInfoV2 } from '@/store/api/withdrawals'
import type { WithdrawalInfoV2 } from '@/store/operations/withdrawals'
import { useTellLostWithdrawal } from '../start/useTellLostWithdrawal'
import { PendingWithdrawals } from './PendingWithdrawals'
import { WithdrawableBalance } from './WithdrawableBalance'
import { WithdrawalMethodListItem } from './WithdrawalMethodListItem'

export const WithdrawalMethodSelectionScreenWithAuthentication = () => (
  <UserAuthenticationWrapper>
    <WithdrawalMethodSelectionScreen />
  </UserAuthenticationWrapper>
)

/** The first step of a withdrawal, and the state of those under way. */
function WithdrawalMethodSelectionScreen() {
  const { t } = useTranslation()
  const client = useQueryClient()
  const info = useGetWithdrawalInfoV2()
  const { isRefetchingByUser, refetchByUser } = useRefreshByUser(() => refreshMoney(client))
  useTellLostWithdrawal()
  return (
    <SafeAreaScrollView
      edges={['right', 'bottom', 'left']}
      refreshControl={<RefreshControl refreshing={isRefetchingByUser} onRefresh={refetchByUser} />}
    >
      <ContentColumn>
        <WithdrawableBalance />
        <ReadContent
          read={info}
          loader={<MethodsCard>{placeholders}</MethodsCard>}
          failure={{
            header: t('profile.withdraw.withdrawalMethodsTitle'),
            informationText: t('common.somethingWentWrongErrorMessage'),
          }}
        >
          {answer => <WithdrawalMethods {...answer} />}
        </ReadContent>
        <PendingWithdrawals />
      </ContentColumn>
    </SafeAreaScrollView>
  )
}

function WithdrawalMethods({
  withdrawalMethods = [],
  emailNeedsVerification,
  maxPendingWithdrawalsReached,
}: WithdrawalInfoV2) {
  const { t } = useTranslation()
  const { canCancelWithdrawals } = useLicence()
  const verifyEmail = useReasonNotAllowedToPlayAction('EmailNotVerified')
  return (
    <>
      {emailNeedsVerification && (
        <Note
          variant="error"
          titleNumberOfLines={2}
          title={t('profile.withdraw.emailNeedsVerificationNoteTitle')}
          description={t('profile.withdraw.emailNeedsVerificationNoteBody')}
        >
          {verifyEmail && (
            <Button mini color="error" title={verifyEmail.label} onPress={verifyEmail.action} style={styles.button} />
          )}
        </Note>
      )}
      {maxPendingWithdrawalsReached && (
        <Note
          variant="error"
          titleNumberOfLines={2}
          title={t('profile.withdraw.maxPendingWithdrawalsReachedNoteTitle')}
          description={t(
            canCancelWithdrawals
              ? 'profile.withdraw.maxPendingWithdrawalsReachedNoteBody'
              : 'profile.withdraw.withdrawalStartedErrorReason.maxPendingWithdrawalsReachedNoCancellation',
          )}
        />
      )}
      {withdrawalMethods.length > 0 ? (
        <MethodsCard>
          {withdrawalMethods.map((method, index) => (
            <Fragment key={method.paymentMethodId ?? index}>
              {index > 0 && <Divider />}
              <WithdrawalMethodListItem withdrawalMethod={method} />
            </Fragment>
          ))}
        </MethodsCard>
      ) : (
        <SupportNote description={t('profile.withdraw.withdrawalNotAllowedNoteDescription')} />
      )}
    </>
  )
}

function MethodsCard({ children }: { children: ReactNode }) {
  const { t } = useTranslation()
  return (
    <Card enableGutters contentContainerStyle={styles.card}>
      <Card.Title>{t('profile.withdraw.withdrawalMethodsTitle')}</Card.Title>
      {children}
    </Card>
  )
}

/** As high as the usual methods, since withdrawals that can be cancelled stand below. */
const placeholders = Array.from({ length: 4 }, (_, index) => (
  <Fragment key={index}>
    {index > 0 && <Divider />}
    <PaymentMethodListItemContentLoader />
  </Fragment>
))

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  // The last row brings room of its own.
  card: { paddingBottom: gridSize(0.5) },
  button: { alignSelf: 'flex-start' },
}))
