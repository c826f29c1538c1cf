export type BackButton = {
  /** Hears the device's back button while no later listener has taken the press; true takes it. */
  onPress: (listener: () => boolean) => () => void
}
