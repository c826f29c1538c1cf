import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { refreshAccounts } from '@/core/reading/refreshes'
import { useWrite } from '@/core/writing/useWrite'
import { useVerifyBankAccountsHook } from '@/store/api/bank-accounts'
import { endOutsideCheck } from '../outsideChecks'

/** What became of a consent: the bank gave none, the back end refused it, or the accounts are verified. */
type Outcome = 'checking' | 'noConsent' | 'refused' | 'verified'

/** Hands the code with which the bank's page has returned to the back end. A code from any other link goes nowhere. */
export function useVerifyWithBank({ code, error }: { code?: string; error?: string }): Outcome {
  const verify = useVerifyBankAccountsHook()
  const [outcome, setOutcome] = useState<Outcome>('checking')
  const { run } = useWrite({
    changes: ['bankConsent'],
    async run(token: string): Promise<Outcome> {
      if (!endOutsideCheck('bankConsent')) return 'noConsent'
      return verify({ token }).then(
        () => (error ? 'noConsent' : 'verified'),
        () => 'refused',
      )
    },
    refresh: refreshAccounts,
    onSuccess: setOutcome,
  })
  const send = useEffectEvent((token: string) => void run(token))
  const sentCode = useRef<string>(undefined)
  useEffect(() => {
    // In development effects run twice, but the consent counts once.
    if (!code || code === sentCode.current) return
    sentCode.current = code
    send(code)
  }, [code])

  return code ? outcome : 'noConsent'
}
