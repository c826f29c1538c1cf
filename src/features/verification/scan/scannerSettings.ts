import type { MicroblinkSettings } from '@/platform/documentScanner.types'

/** The same for every scan. The back end reads the document, so all pictures must come with the result. */
export const scannerSettings: MicroblinkSettings = {
  sdkSettings: { resourcesConfig: { download: true } },
  sessionSettings: {
    stepTimeoutDuration: -1,
    inactivityTimeoutDuration: 0,
    scanningSettings: {
      documentCaptureModule: { inputImageReturnEnabled: true, passportDataPageScanOnly: false },
      barcodeModule: { barcodeImageReturnEnabled: true },
      mrzModule: {},
      vizModule: {},
    },
  },
  uxSettings: { showHelpButton: false, showOnboardingDialog: false, allowHapticFeedback: false },
}
