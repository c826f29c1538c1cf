package expo.modules.dialogs

import androidx.fragment.app.DialogFragment
import androidx.fragment.app.FragmentActivity
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Closes what React Native's Alert and the date picker have opened. Both then tell the app that it was dismissed. */
class DialogsModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("Dialogs")

    AsyncFunction("close") {
      val activity = appContext.currentActivity as? FragmentActivity
      activity?.supportFragmentManager?.fragments
        ?.filterIsInstance<DialogFragment>()
        ?.forEach { it.dismissAllowingStateLoss() }
    }.runOnQueue(Queues.MAIN)
  }
}
