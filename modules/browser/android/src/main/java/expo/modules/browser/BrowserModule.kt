package expo.modules.browser

import android.content.Intent
import android.net.Uri
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Opens an address in the browser, even if it belongs to an app. */
class BrowserModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("Browser")

    AsyncFunction("open") { address: String ->
      val intent = Intent(Intent.ACTION_VIEW, Uri.parse(address)).addFlags(Intent.FLAG_ACTIVITY_NEW_TASK)
      // Makes Android look for an app that can open any web page: only browsers can.
      intent.selector = Intent(Intent.ACTION_VIEW, Uri.fromParts("https", "", null)).addCategory(Intent.CATEGORY_BROWSABLE)
      appContext.throwingActivity.startActivity(intent)
    }
  }
}
