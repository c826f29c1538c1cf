/** The four states, each with colours, gradients and an icon of its own. */
export type StatusVariant = 'info' | 'success' | 'warning' | 'error'
