import { useQuery } from '@tanstack/react-query'
import { useEffect, useEffectEvent } from 'react'
import { waitAtMost } from '@/base/time/waitAtMost'
import { lottieError } from '@/common/assets'
import { Modal } from '@/common/sheets/Modal'
import { useBlockAndroidHardwareBackPress } from '@/core/screens/useBlockAndroidHardwareBackPress'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useTranslation } from '@/i18n/useTranslation'
import { MAINTENANCE_POLLING_INTERVAL, readKillSwitch } from '@/store/maintenance'
import { endCondition } from './useEndCondition'

/** Covers the app until the back end is there again. */
export function MaintenanceModal() {
  const { t } = useTranslation()
  const { close } = useOwnScreen()
  useBlockAndroidHardwareBackPress()
  const { data, isSuccess } = useQuery({
    queryKey: ['killswitch'],
    // On a dead connection an answer may never come, and without a limit nothing would be asked again.
    queryFn: async ({ signal }) => (await waitAtMost(MAINTENANCE_POLLING_INTERVAL, readKillSwitch(signal))) ?? '',
    refetchInterval: MAINTENANCE_POLLING_INTERVAL,
    retry: false,
    gcTime: 0,
  })
  const isOver = isSuccess && data === '0'

  const end = useEffectEvent(() => {
    endCondition('Maintenance')
    close()
  })
  useEffect(() => {
    if (isOver) end()
  }, [isOver])

  return (
    <Modal title={t('modals.maintenance.title')} body={t('modals.maintenance.informationText')} lottie={lottieError} />
  )
}
