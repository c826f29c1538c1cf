import { useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { isHttpsLink } from '@/core/links/addresses'
import { useRefetchOnWindowFocus } from '@/core/reading/useRefetchOnWindowFocus'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useCreateVeridasAccessTokenForVerification } from '@/store/api/verifications'
import { getReason } from '@/store/helpers/getReason'
import { LAUNCH_OPTIONS } from '@/store/helpers/launchOptions'

/** The page of one identity check. Each token counts as an attempt, so a page that is shown keeps the one it has. */
export function useVeridasAccessToken(countryCode = '') {
  const client = useQueryClient()
  const [countryOfResidence] = useState(countryCode)
  const { appLanguage } = useAppLanguage()
  const refetchOnFocus = useRefetchOnWindowFocus(120_000)
  const { data, isError, error, queryKey } = useCreateVeridasAccessTokenForVerification(
    {
      platformType: 'Web',
      language: appLanguage,
      mobileRedirectionUrl: null,
      customThemeStyles: null,
      countryOfResidence,
    },
    {
      query: {
        ...LAUNCH_OPTIONS,
        staleTime: Infinity,
        refetchOnWindowFocus: query => !query.state.data && refetchOnFocus(query),
      },
    },
  )
  const token = isHttpsLink(data?.iframeUrl) ? { ...data, iframeUrl: data.iframeUrl } : undefined

  return {
    token,
    hasMaxAttemptsReached: !data && getReason(error) === 'MaxAttemptsReached',
    hasTokenError: data ? !token : isError,
    /** Drops the page, if there is one, and asks for another. */
    requestToken: () => client.resetQueries({ queryKey }),
  }
}
