package expo.modules.dialogs

import android.view.ViewGroup
import android.webkit.WebView
import androidx.core.view.descendants
import androidx.fragment.app.DialogFragment
import androidx.fragment.app.FragmentActivity
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

class DialogsModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("Dialogs")

    AsyncFunction("close") {
      val activity = appContext.currentActivity as? FragmentActivity

      // What React Native's Alert and the date picker have opened. Both then tell the app that it was dismissed.
      activity?.supportFragmentManager?.fragments
        ?.filterIsInstance<DialogFragment>()
        ?.forEach { it.dismissAllowingStateLoss() }

      // A film that fills the screen. It goes back to its place in the page.
      activity?.findViewById<ViewGroup>(android.R.id.content)?.descendants
        ?.filterIsInstance<WebView>()
        ?.forEach { it.evaluateJavascript("document.fullscreenElement && document.exitFullscreen()", null) }
    }.runOnQueue(Queues.MAIN)
  }
}
