export * as BoosterPackService from './service'
export type * from './operations'
