import { useEffect } from 'react'
import { AUTH_NAVIGATION_TIMEOUT } from '@/base/constants'
import { navigationRef } from '@/core/links/navigationRef'
import { CLASH_DETECTED_REGEX } from './login-page/showAuth0Error'

/** Offers to link the accounts when a login clashes with an existing one. */
export function useLinkClashingUserEffect(error?: Error) {
  useEffect(() => {
    const jwt = CLASH_DETECTED_REGEX.exec(error?.message ?? '')?.[1]
    if (jwt) setTimeout(() => navigationRef.navigate('LinkClashingUser', { jwt }), AUTH_NAVIGATION_TIMEOUT)
  }, [error])
}
