import { getRandomBytes } from 'expo-crypto'
import { useState } from 'react'
import { config } from '@/brands/config'
import { useProfile } from '@/core/account/useProfile'
import { useConfigurationSettings } from '@/core/settings/useConfigurationSettings'
import { getFlowVariant, getKnownUser } from './checkinSettings'
import { useCheckinLocale } from './useCheckinLocale'

/** 21 characters that may stand in an address. */
const createExternalId = () =>
  btoa(String.fromCharCode(...getRandomBytes(16)))
    .replaceAll('+', '-')
    .replaceAll('/', '_')
    .slice(0, 21)

/** What the page of the identity check needs to know; the id names this one check. */
export function useCheckinSettings() {
  const [externalId] = useState(createExternalId)
  const lang = useCheckinLocale()
  const regulator = useConfigurationSettings()?.regulatorSettings.regulator
  const { data: profile } = useProfile()

  return {
    lang,
    externalId,
    flowVariant: getFlowVariant(config.TENANT_NAME, profile?.domicile?.countryCode),
    knownData: {
      idscan: { variants: ['new-idscan'], user: getKnownUser(externalId, regulator, profile?.identity) },
    },
  }
}
