export * from './api'
export * from './enums'
export * from './helpers'
export { version } from './version'
