package expo.modules.microblink

import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** The identity-document scanner. The app's side of it is src/platform/documentScanner. */
class MicroblinkModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("Microblink")

    View(MicroblinkCameraView::class) {
      Events("onSdkStatus", "onResult", "onError")

      Prop("licenseKey") { view, value: String -> view.licenseKey = value }
      Prop("sdkSettings") { view, value: SdkSettings -> view.sdkSettings = value }
      Prop("sessionSettings") { view, value: SessionSettings -> view.sessionSettings = value }
      Prop("uxSettings") { view, value: UxSettings -> view.uxSettings = value }
      Prop("classFilter") { view, value: ClassFilter -> view.classFilter = value }

      OnViewDidUpdateProps { view -> view.start() }
      OnViewDestroys { view -> view.close() }

      AsyncFunction("reset") { view: MicroblinkCameraView -> view.reset() }
      AsyncFunction("pauseCapture") { view: MicroblinkCameraView -> view.pauseCapture() }
      AsyncFunction("resumeCapture") { view: MicroblinkCameraView -> view.resumeCapture() }
    }
  }
}
