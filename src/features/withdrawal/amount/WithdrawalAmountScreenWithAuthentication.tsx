import { UserAuthenticationWrapper } from '@/common/account/UserAuthenticationWrapper'
import { ContentColumn } from '@/common/layout/ContentColumn'
import { PaymentMethodListItemContentLoader } from '@/common/payments/PaymentMethodListItemContentLoader'
import { ReadContent } from '@/common/reads/ReadContent'
import { joinReads } from '@/core/reading/joinReads'
import { useRefreshOnFocus } from '@/core/reading/useRefreshOnFocus'
import { useParams } from '@/core/screens/useParams'
import { useConfigurationSettingsRead } from '@/core/settings/useConfigurationSettings'
import { Card } from '@/design-system/components/Card'
import { SafeAreaScrollView } from '@/design-system/components/SafeAreaScrollView'
import { useGetWithdrawalInfoV2 } from '@/store/api/withdrawals'
import type { PaymentSettings } from '@/store/operations/configuration'
import { findMethod, type WithdrawalMethod } from '../methods/findMethod'
import { WithdrawableBalance } from '../methods/WithdrawableBalance'
import { useDestinations } from './useDestinations'
import { WithdrawalForm } from './WithdrawalForm'
import { WithdrawalMethodCard } from './WithdrawalMethodCard'

export const WithdrawalAmountScreenWithAuthentication = () => (
  <UserAuthenticationWrapper>
    <WithdrawalAmountScreen />
  </UserAuthenticationWrapper>
)

/** The second step of a withdrawal. */
function WithdrawalAmountScreen() {
  const { paymentMethodId } = useParams('WithdrawalAmountSelection')
  const read = joinReads({ info: useGetWithdrawalInfoV2(), settings: useConfigurationSettingsRead() })
  return (
    <SafeAreaScrollView edges={['right', 'bottom', 'left']}>
      <ContentColumn>
        <WithdrawableBalance />
        <ReadContent read={read} loader={loader}>
          {({ info, settings }) => (
            <Withdrawal method={findMethod(info, paymentMethodId)} settings={settings.features.paymentSettings} />
          )}
        </ReadContent>
      </ContentColumn>
    </SafeAreaScrollView>
  )
}

function Withdrawal({ method, settings }: { method: WithdrawalMethod; settings?: PaymentSettings }) {
  const destinations = useDestinations(method, settings)
  // The player may have gone to verify one of them.
  useRefreshOnFocus(destinations.refetch)
  return (
    <>
      <WithdrawalMethodCard method={method} />
      <ReadContent read={destinations} loader={loader}>
        {known => <WithdrawalForm method={method} destinations={known} />}
      </ReadContent>
    </>
  )
}

const loader = (
  <Card enableGutters>
    <PaymentMethodListItemContentLoader />
  </Card>
)
