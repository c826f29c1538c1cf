export type LaunchArguments = {
  /** Shows the keys of texts instead of their words. */
  i18nCimode?: boolean
}
