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
import androidx.lifecycle.LifecycleOwner
import androidx.lifecycle.LifecycleRegistry
import androidx.lifecycle.ViewModelStore
import androidx.lifecycle.ViewModelStoreOwner
import androidx.lifecycle.compose.LocalLifecycleOwner
import androidx.lifecycle.viewmodel.compose.LocalViewModelStoreOwner
import com.microblink.blinkid.core.BlinkIdSdk
import com.microblink.blinkid.core.session.BlinkIdScanningResult
import com.microblink.blinkid.ux.BlinkIdCameraScanningScreen
import expo.modules.kotlin.AppContext
import expo.modules.kotlin.viewevent.EventDispatcher
import expo.modules.kotlin.views.ExpoView
import kotlinx.coroutines.Dispatchers
import kotlinx.coroutines.Job
import kotlinx.coroutines.MainScope
import kotlinx.coroutines.cancel
import kotlinx.coroutines.launch
import kotlinx.coroutines.withContext

/** The capture of one document. The camera screen keeps its progress in the store and runs only while this is resumed. */
private class Capture : ViewModelStoreOwner, LifecycleOwner {
  override val viewModelStore = ViewModelStore()
  override val lifecycle = LifecycleRegistry(this).apply { currentState = Lifecycle.State.RESUMED }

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
  private var loading: Job? = null
  private var sdk by mutableStateOf<BlinkIdSdk?>(null)
  private var capture by mutableStateOf(Capture())

  override val shouldUseAndroidLayout = true

  init {
    addView(
      ComposeView(context).apply {
        layoutParams = LayoutParams(LayoutParams.MATCH_PARENT, LayoutParams.MATCH_PARENT)
        setContent { Scanner() }
      }
    )
  }

  fun start() {
    if (loading != null) return
    loading = scope.launch {
      onSdkStatus(mapOf("status" to "loading"))
      BlinkIdSdk.initializeSdk(context, sdkSettings.toSdk(licenseKey)).fold(
        onSuccess = {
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
  }

  fun pauseCapture() {
    capture.lifecycle.currentState = Lifecycle.State.CREATED
  }

  fun resumeCapture() {
    capture.lifecycle.currentState = Lifecycle.State.RESUMED
  }

  fun close() {
    scope.cancel()
    capture.end()
  }

  private fun fail(code: String, message: String) = onError(mapOf("code" to code, "message" to message))

  private fun report(result: BlinkIdScanningResult) {
    if (!classFilter.accepts(result)) return fail("DisallowedClass", "This document is not accepted")
    scope.launch { onResult(withContext(Dispatchers.Default) { result.toPictures() }) }
  }

  @Composable
  private fun Scanner() {
    val sdk = sdk ?: return
    key(capture) {
      CompositionLocalProvider(LocalViewModelStoreOwner provides capture, LocalLifecycleOwner provides capture) {
        BlinkIdCameraScanningScreen(
          blinkIdSdk = sdk,
          uxSettings = uxSettings.toUx(sessionSettings),
          uiSettings = uxSettings.toUi(),
          sessionSettings = sessionSettings.toSdk(),
          onScanningSuccess = { report(it) },
          onScanningCanceled = { fail("Cancelled", "The player closed the scanner") }
        )
      }
    }
  }
}
