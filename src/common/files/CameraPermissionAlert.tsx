import { useNavigation } from '@react-navigation/native'
import type { ReactNode } from 'react'
import { useTranslation } from '@/i18n/useTranslation'
import { openAppSettings } from '@/platform/openAppSettings'
import { usePermission } from './usePermission'

type CameraPermissionAlertProps = {
  onPermissionGranted: () => unknown
  render?: (actions: { onSubmit: () => Promise<void> }) => ReactNode
}

const isAllowed = (status?: string) => status === 'granted' || status === 'limited'

/** Stands in front of everything that uses the camera: asks for the permission, or leads to the settings that hold it. */
export function CameraPermissionAlert({ onPermissionGranted, render }: CameraPermissionAlertProps) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { status, request } = usePermission('camera')

  async function onSubmit() {
    // Asking again also notices what the player has changed in the settings since.
    const answer = isAllowed(status) ? status : await request()
    if (isAllowed(answer)) return void onPermissionGranted()
    const canOnlySettingsHelp = status === 'blocked' || (!status && answer === 'blocked')
    if (!canOnlySettingsHelp) return

    navigation.navigate('AlertFormSheet', {
      title: t('common.camera.permissionAlertTitle'),
      description: t('common.camera.permissionAlertDescription'),
      confirmButtonText: t('common.camera.permissionAlertConfirmButton'),
      cancelButtonText: t('common.camera.permissionAlertCancelButton'),
      onPressConfirm: openAppSettings,
    })
  }
  return render?.({ onSubmit }) ?? null
}
