import type { PermissionStatus } from '../permissions'

const answer = () => jest.fn(async (): Promise<PermissionStatus> => 'granted')

export const pushPermission = { check: answer(), request: answer() }
