export * from './api'
export * from '@/base/enums'
export * from './helpers'
export { version } from '@/base/version'
