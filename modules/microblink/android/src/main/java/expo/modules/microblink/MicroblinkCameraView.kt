package expo.modules.microblink

import android.content.Context
import androidx.compose.runtime.Composable
import androidx.compose.runtime.CompositionLocalProvider
import androidx.compose.runtime.getValue
import androidx.compose.runtime.key
import androidx.compose.runtime.mutableStateOf
import androidx.compose.runtime.setValue
import androidx.compose.ui.platform.ComposeView
import androidx.lifecycle.Lifecycle
import androidx.lifecycle.LifecycleEventObserver
import androidx.lifecycle.LifecycleOwner
import androidx.lifecycle.LifecycleRegistry
import androidx.lifecycle.ViewModelStore
import androidx.lifecycle.ViewModelStoreOwner
import androidx.lifecycle.compose.LocalLifecycleOwner
import androidx.lifecycle.viewmodel.compose.LocalViewModelStoreOwner
import com.microblink.blinkid.core.BlinkIdSdk
import com.microblink.blinkid.ux.BlinkIdCameraScanningScreen
import expo.modules.kotlin.AppContext
import expo.modules.kotlin.viewevent.EventDispatcher
import expo.modules.kotlin.views.ExpoView
import kotlinx.coroutines.Dispatchers
import kotlinx.coroutines.MainScope
import kotlinx.coroutines.launch
import kotlinx.coroutines.withContext

/** The capture of one document. The camera screen keeps its progress in the store and runs only while this is resumed. */
private class Capture : ViewModelStoreOwner, LifecycleOwner {
  override val viewModelStore = ViewModelStore()
  override val lifecycle = LifecycleRegistry(this).apply { currentState = Lifecycle.State.CREATED }
  var isFinished = false

  fun end() {
    lifecycle.currentState = Lifecycle.State.DESTROYED
    viewModelStore.clear()
  }
}

class MicroblinkCameraView(context: Context, appContext: AppContext) : ExpoView(context, appContext) {
  var licenseKey = ""
  var sdkSettings = SdkSettings()
  var sessionSettings = SessionSettings()
  var uxSettings = UxSettings()
  var classFilter = ClassFilter()

  private val onSdkStatus by EventDispatcher<Map<String, String>>()
  private val onResult by EventDispatcher<Map<String, String?>>()
  private val onError by EventDispatcher<Map<String, String>>()

  private val scope = MainScope()
  private val activity = (appContext.throwingActivity as LifecycleOwner).lifecycle
  private val activityObserver = LifecycleEventObserver { _, _ -> updateCapture() }
  private var hasStarted = false
  private var isPaused = false
  private var isClosed = false
  private var sdk by mutableStateOf<BlinkIdSdk?>(null)
  private var capture by mutableStateOf(Capture())

  override val shouldUseAndroidLayout = true

  init {
    // Session replay would record the document on phones whose camera picture is drawn like other views.
    tag = "ph-no-capture"
    addView(
      ComposeView(context).apply {
        layoutParams = LayoutParams(LayoutParams.MATCH_PARENT, LayoutParams.MATCH_PARENT)
        setContent { Scanner() }
      }
    )
    activity.addObserver(activityObserver)
  }

  fun start() {
    if (hasStarted) return
    hasStarted = true
    scope.launch {
      onSdkStatus(mapOf("status" to "loading"))
      BlinkIdSdk.initializeSdk(context, sdkSettings.toSdk(licenseKey)).fold(
        onSuccess = {
          if (isClosed) return@launch it.close()
          sdk = it
          onSdkStatus(mapOf("status" to "ready"))
        },
        onFailure = {
          onSdkStatus(mapOf("status" to "error"))
          fail("InitializationFailed", it.message ?: "The scanner did not start")
        }
      )
    }
  }

  fun reset() {
    capture.end()
    capture = Capture()
    resumeCapture()
  }

  fun pauseCapture() {
    isPaused = true
    updateCapture()
  }

  fun resumeCapture() {
    isPaused = false
    updateCapture()
  }

  fun close() {
    isClosed = true
    activity.removeObserver(activityObserver)
    // The scanner's screen has to go before the scanner.
    removeAllViews()
    capture.end()
    sdk?.close()
  }

  /** The camera stops while the app is in the background. */
  private fun updateCapture() {
    val highest = if (isPaused) Lifecycle.State.CREATED else Lifecycle.State.RESUMED
    capture.lifecycle.currentState = activity.currentState.coerceIn(Lifecycle.State.CREATED, highest)
  }

  private fun fail(code: String, message: String) = onError(mapOf("code" to code, "message" to message))

  /** Reports the outcome of a capture. The scanner may repeat it, tells it from any thread and while it draws itself. */
  private fun finish(finished: Capture, report: suspend () -> Unit) {
    scope.launch {
      if (isClosed || finished.isFinished || finished != capture) return@launch
      finished.isFinished = true
      pauseCapture()
      report()
    }
  }

  private fun refuse() = fail("DisallowedClass", "This document is not accepted")

  @Composable
  private fun Scanner() {
    val sdk = sdk ?: return
    val capture = capture
    key(capture) {
      CompositionLocalProvider(LocalViewModelStoreOwner provides capture, LocalLifecycleOwner provides capture) {
        BlinkIdCameraScanningScreen(
          blinkIdSdk = sdk,
          uxSettings = uxSettings.toUx(sessionSettings),
          uiSettings = uxSettings.toUi(),
          sessionSettings = sessionSettings.toSdk(),
          onScanningSuccess = { result ->
            finish(capture) {
              if (classFilter.accepts(result.documentClassInfo)) {
                onResult(withContext(Dispatchers.Default) { result.toPictures() })
              } else {
                refuse()
              }
            }
          },
          onScanningCanceled = { fail("Cancelled", "The player closed the scanner") },
          // Checks every picture: the result comes only after both sides, too late to refuse a wrong document.
          onFrameProcessResult = { frame ->
            val document = frame.processResult.inputImageAnalysisResult.documentClassInfo
            if (classFilter.refuses(document)) finish(capture) { refuse() }
          }
        )
      }
    }
  }
}
