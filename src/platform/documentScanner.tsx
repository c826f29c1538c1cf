import { requireNativeView } from 'expo'
import type { Ref } from 'react'
import { config } from '@/brands/config'
import type {
  MicroblinkCameraHandle,
  MicroblinkCameraViewProps,
  MicroblinkResult,
  MicroblinkSdkStatus,
} from './documentScanner.types'

type Event<Data> = { nativeEvent: Data }
type NativeProps = Omit<MicroblinkCameraViewProps, 'onSdkStatus' | 'onResult' | 'onError'> & {
  ref?: Ref<MicroblinkCameraHandle>
  licenseKey: string
  onSdkStatus: (event: Event<{ status: MicroblinkSdkStatus }>) => void
  onResult: (event: Event<MicroblinkResult>) => void
  onError: (event: Event<{ code: string; message: string }>) => void
}

const NativeCameraView = requireNativeView<NativeProps>('Microblink')

/** The camera that reads identity documents. */
export const MicroblinkCameraView = ({ onSdkStatus, onResult, onError, ...props }: MicroblinkCameraViewProps) => (
  <NativeCameraView
    {...props}
    licenseKey={config.MICROBLINK_LICENSE_KEY_ANDROID}
    onSdkStatus={({ nativeEvent }) => onSdkStatus(nativeEvent.status)}
    onResult={({ nativeEvent: { firstInputImage, secondInputImage, barcodeImage } }) =>
      onResult({ firstInputImage, secondInputImage, barcodeImage })
    }
    onError={({ nativeEvent: { code, message } }) => onError({ code, message })}
  />
)
