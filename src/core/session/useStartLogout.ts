import { ELogoutMethod } from '@/base/enums'
import { navigationRef } from '@/core/links/navigationRef'
import { useLicence } from '@/core/settings/useLicence'
import { useLogout } from './useLogout'

/** The logout that a player asks for. If the licence wants something shown first, the sheet with it logs out. */
export function useStartLogout() {
  const { recapBeforeLogout } = useLicence()
  const { fullLogout } = useLogout()

  return () => {
    if (recapBeforeLogout === 'limits') navigationRef.navigate('LimitOverviewFormSheet', { source: 'logOut' })
    else if (recapBeforeLogout === 'session') navigationRef.navigate('GamingSessionLogoutFormSheet')
    else void fullLogout(ELogoutMethod.UserAction)
  }
}
