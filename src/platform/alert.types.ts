export type AlertRequest<Key extends string> = {
  title: string
  message?: string
  buttons: readonly { key: Key; label: string; isPreferred?: boolean; isCancel?: boolean }[]
  /** Whether a press outside or the back button closes it. */
  isCancelable?: boolean
  appearance?: 'dark' | 'light'
}

/** A dialog of the system. Answers with the key of the pressed button, or with nothing if it was closed in another way. */
export type ShowAlert = <const Key extends string>(request: AlertRequest<Key>) => Promise<Key | undefined>
