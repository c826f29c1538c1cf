import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { useQueryClient } from '@tanstack/react-query'
import { useCallback } from 'react'
import { lottieError } from '@/common/assets'
import { Modal } from '@/common/sheets/Modal'
import { goBackOrHome } from '@/core/screens/goBackOrHome'
import { useTranslation } from '@/i18n/useTranslation'
import { useEndCondition } from './useEndCondition'
import { useGeoCheck } from './useGeoCheck'

/** Tells where the connection seems to come from. Once closed, everything is read again: the player may have moved. */
export function GeoBlockedModal() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const client = useQueryClient()
  const { data } = useGeoCheck()
  useEndCondition('GeoBlocked')
  useFocusEffect(useCallback(() => () => void client.invalidateQueries(), [client]))

  return (
    <Modal
      title={t('modals.geoBlocked.title')}
      body={data && t('modals.geoBlocked.informationText', { currentCountry: data.country, ip: data.ip_address })}
      lottie={lottieError}
      dismiss={() => goBackOrHome(navigation)}
    />
  )
}
