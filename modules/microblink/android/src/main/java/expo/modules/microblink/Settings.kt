package expo.modules.microblink

import com.microblink.blinkid.core.BlinkIdSdkSettings
import com.microblink.blinkid.core.session.BlinkIdSessionSettings
import com.microblink.blinkid.core.settings.ResourcesConfig
import com.microblink.blinkid.core.settings.ScanningSettings
import com.microblink.blinkid.core.settings.scanning.BarcodeModuleSettings
import com.microblink.blinkid.core.settings.scanning.DocumentCaptureModuleSettings
import com.microblink.blinkid.core.settings.scanning.MrzModuleSettings
import com.microblink.blinkid.core.settings.scanning.VizModuleSettings
import com.microblink.blinkid.ux.UiSettings
import com.microblink.blinkid.ux.settings.BlinkIdUxSettings
import expo.modules.kotlin.records.Field
import expo.modules.kotlin.records.Record
import kotlin.time.Duration.Companion.milliseconds

class ResourcesSettings : Record {
  @Field val download: Boolean = true
}

class SdkSettings : Record {
  @Field val resourcesConfig: ResourcesSettings = ResourcesSettings()

  fun toSdk(licenseKey: String) =
    BlinkIdSdkSettings(licenseKey = licenseKey, resourcesConfig = ResourcesConfig(download = resourcesConfig.download))
}

class DocumentCaptureSettings : Record {
  @Field val inputImageReturnEnabled: Boolean = false
  @Field val passportDataPageScanOnly: Boolean = true
}

class BarcodeSettings : Record {
  @Field val barcodeImageReturnEnabled: Boolean = false
}

/** A part that is absent is switched off. */
class ScanSettings : Record {
  @Field val documentCaptureModule: DocumentCaptureSettings? = null
  @Field val barcodeModule: BarcodeSettings? = null
  @Field val mrzModule: Map<String, Any?>? = null
  @Field val vizModule: Map<String, Any?>? = null
}

class SessionSettings : Record {
  /** Milliseconds for one side of the document, and without any document; no limit with 0 and below. */
  @Field val stepTimeoutDuration: Int = 0
  @Field val inactivityTimeoutDuration: Int = 0
  @Field val scanningSettings: ScanSettings = ScanSettings()

  fun toSdk() = BlinkIdSessionSettings(
    scanningSettings = ScanningSettings(
      documentCaptureModule = scanningSettings.documentCaptureModule?.let {
        DocumentCaptureModuleSettings(
          inputImageReturnEnabled = it.inputImageReturnEnabled,
          passportDataPageScanOnly = it.passportDataPageScanOnly
        )
      },
      barcodeModule = scanningSettings.barcodeModule?.let {
        BarcodeModuleSettings(barcodeImageReturnEnabled = it.barcodeImageReturnEnabled)
      },
      mrzModule = scanningSettings.mrzModule?.let { MrzModuleSettings() },
      vizModule = scanningSettings.vizModule?.let { VizModuleSettings() }
    )
  )
}

class UxSettings : Record {
  @Field val showHelpButton: Boolean = true
  @Field val showOnboardingDialog: Boolean = true
  @Field val allowHapticFeedback: Boolean = true

  fun toUi() = UiSettings(showHelpButton = showHelpButton, showOnboardingDialog = showOnboardingDialog)

  fun toUx(session: SessionSettings) = BlinkIdUxSettings(
    // For the scanner, zero means no limit.
    stepTimeoutDuration = session.stepTimeoutDuration.coerceAtLeast(0).milliseconds,
    inactivityTimeoutDuration = session.inactivityTimeoutDuration.coerceAtLeast(0).milliseconds,
    allowHapticFeedback = allowHapticFeedback
  )
}
