import { useNavigation } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { AppState } from 'react-native'
import { config } from '@/brands/config'
import { openExternal } from '@/core/links/openExternal'
import { refreshVerifications } from '@/core/reading/refreshes'
import { useWrite } from '@/core/writing/useWrite'
import { useGetCurrentDomicileVerificationHook, useTryVerifyAddressCddnHook } from '@/store/api/verifications'
import { isVerified } from '@/store/helpers/isVerified'
import { RefusalError } from '@/store/outage'
import { beginOutsideCheck } from '../outsideChecks'

/** Where the bank's page hands the player back to this app. */
const idinCallbackUrl = `https://${config.HOSTNAME}/account/verifications/address?isIdinReturn=true`

/** Lets the player's bank confirm the address. The back end compares what it knows first, and names the bank's page if need be. */
export function useIdinAddressVerification() {
  const navigation = useNavigation()
  const verify = useTryVerifyAddressCddnHook()
  const readAddress = useGetCurrentDomicileVerificationHook()
  const [isMismatch, setIsMismatch] = useState(false)
  const [isAtBank, setIsAtBank] = useState(false)

  // A player who gave up at the bank comes back without an answer.
  useEffect(() => {
    const subscription = AppState.addEventListener('change', state => state === 'active' && setIsAtBank(false))
    return () => subscription.remove()
  }, [])

  const { run: verifyAddress, isRunning } = useWrite({
    changes: ['address'],
    async run(isIdinRetry?: string) {
      const answer = (await verify({ isIdinRetry, idinCallbackUrl })) || {}
      if (!('idinCheckUrl' in answer)) return
      const { idinCheckUrl } = answer
      setIsMismatch(!idinCheckUrl)
      if (!idinCheckUrl || !navigation.isFocused()) return
      beginOutsideCheck('idin')
      if (!(await openExternal(idinCheckUrl, 'payment')))
        throw new RefusalError('The page of the bank cannot be opened')
      setIsAtBank(true)
    },
    lookUp: { find: async () => isVerified((await readAddress()).status) },
    toastId: 'VerifyAddressToast',
    refusal: {
      group: 'profile.verifications.address.idin.error',
      general: 'profile.verifications.address.idin.errorToastMessage',
    },
    refresh: refreshVerifications,
  })
  return { verifyAddress, isRunning, isBusy: isRunning || isAtBank, isMismatch }
}
