package expo.modules.launcharguments

import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** The extras with which the app was started, for example `adb shell am start -n APP/.MainActivity --ez i18nCimode true`. */
class LaunchArgumentsModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("LaunchArguments")

    Constant("extras") {
      val extras = appContext.currentActivity?.intent?.extras
      @Suppress("DEPRECATION") // The newer functions need the type of each value.
      extras?.keySet().orEmpty()
        .associateWith { extras?.get(it) }
        .filterValues { it is String || it is Boolean || it is Int }
    }
  }
}
