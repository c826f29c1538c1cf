import { UserAuthenticationWrapper } from '@/common/account/UserAuthenticationWrapper'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useParams } from '@/core/screens/useParams'
import { BoosterPackWebview } from './BoosterPackWebview'
import { PromotionalCalendarWebview } from './PromotionalCalendarWebview'
import { VaultWebview } from './VaultWebview'

// The pages of promotions as screens of their own.

export function BoosterPackScreenWithAuthentication() {
  const params = useParams('BoosterPack')
  const { close } = useOwnScreen()
  return (
    <UserAuthenticationWrapper>
      <BoosterPackWebview skinType={params?.skinType} goBack={close} />
    </UserAuthenticationWrapper>
  )
}

export function PromotionalCalendarScreenWithAuthentication() {
  const params = useParams('PromotionalCalendar')
  const { close } = useOwnScreen()
  return (
    <UserAuthenticationWrapper>
      <PromotionalCalendarWebview calendarType={params?.calendarType} goBack={close} />
    </UserAuthenticationWrapper>
  )
}

export function VaultScreenWithAuthentication() {
  const params = useParams('Vault')
  const { close } = useOwnScreen()
  return (
    <UserAuthenticationWrapper>
      <VaultWebview skin={params?.skin} goBack={close} />
    </UserAuthenticationWrapper>
  )
}
