package expo.modules.zendeskmessaging

import expo.modules.kotlin.Promise
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import zendesk.android.Zendesk
import zendesk.messaging.android.DefaultMessagingFactory

/** The support service's chat. The app's side of it is src/common/support. */
class ZendeskMessagingModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("ZendeskMessaging")

    AsyncFunction("initialize") { channelKey: String, promise: Promise ->
      // The service stays with its first channel until that is given up.
      Zendesk.invalidate()
      Zendesk.initialize(
        context = appContext.reactContext ?: throw Exceptions.ReactContextLost(),
        channelKey = channelKey,
        successCallback = { promise.resolve() },
        failureCallback = { promise.fail("The channel was refused", it) },
        messagingFactory = DefaultMessagingFactory()
      )
    }.runOnQueue(Queues.MAIN)

    AsyncFunction("reset") {
      Zendesk.invalidate()
    }.runOnQueue(Queues.MAIN)

    AsyncFunction("login") { token: String, promise: Promise ->
      Zendesk.instance.loginUser(
        jwt = token,
        successCallback = { promise.resolve() },
        failureCallback = { promise.fail("The login was refused", it) }
      )
    }.runOnQueue(Queues.MAIN)

    AsyncFunction("logout") { promise: Promise ->
      Zendesk.instance.logoutUser(
        successCallback = { promise.resolve() },
        failureCallback = { promise.fail("The logout failed", it) }
      )
    }.runOnQueue(Queues.MAIN)

    AsyncFunction("openMessagingView") {
      Zendesk.instance.messaging.showMessaging(appContext.throwingActivity)
    }.runOnQueue(Queues.MAIN)

    AsyncFunction("setConversationFields") { fields: Map<String, String> ->
      Zendesk.instance.messaging.setConversationFields(fields)
    }.runOnQueue(Queues.MAIN)

    AsyncFunction("clearConversationFields") {
      Zendesk.instance.messaging.clearConversationFields()
    }.runOnQueue(Queues.MAIN)
  }

  /** Leaves out the service's own message: it may contain the token, and the app writes errors to its log. */
  private fun Promise.fail(message: String, cause: Throwable) =
    reject("ERR_ZENDESK", "$message (${cause.javaClass.simpleName})", null)
}
