const { withMainActivity } = require('expo/config-plugins')

const onCreate = `
    // What opened an earlier start has been followed long ago.
    val isFromRecents = (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromRecents) intent = android.content.Intent()
    super.onCreate(null)`

const onNewIntent = `

  override fun onNewIntent(intent: android.content.Intent) {
    super.onNewIntent(intent)
    // The app may still be starting, and ask later what opened it.
    setIntent(intent)
  }
}
`

/** Android starts an app that it has ended with the link or notification that first opened it; this keeps the app from opening it again. */
module.exports = config =>
  withMainActivity(config, project => {
    const { contents } = project.modResults
    // An existing project is changed once only.
    if (!contents.includes('onNewIntent'))
      project.modResults.contents = contents
        .replace(/\n\s*super\.onCreate\(null\)/, onCreate)
        .replace(/\s*}\s*$/, onNewIntent)
    return project
  })
