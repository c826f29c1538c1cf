type Write = (...items: unknown[]) => void
export type Logger = Record<'log' | 'debug' | 'info' | 'warn' | 'error', Write> & {
  setScope: (scope: string) => Omit<Logger, 'setScope'>
}

const drop: Write = () => {}

const withPrefix = (prefix?: string) => ({
  log: drop,
  debug: drop,
  info: drop,
  warn: (...items: unknown[]) => console.warn(...(prefix ? [prefix] : []), ...items),
  error: (...items: unknown[]) => console.error(...(prefix ? [prefix] : []), ...items),
})

/** Only warnings and errors are written: everything else could carry what a player does. A muted logger writes them too. */
export function createLogger(name?: string, _isMuted?: boolean): Logger {
  const prefix = name && `[${name}]`
  return { ...withPrefix(prefix), setScope: scope => withPrefix(prefix || `[${scope}]:`) }
}

/** @public */
export const logger = createLogger()
