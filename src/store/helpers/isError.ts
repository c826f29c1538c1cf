import { EPreconditionType, isMember } from '@/base/enums'
import type { ApiError } from '@/store/records/common'

export const isError = (value: unknown): value is ApiError =>
  typeof value === 'object' && value !== null && 'code' in value && 'message' in value

export const isPreconditionError = (value: unknown): value is ApiError & { message: EPreconditionType } =>
  isError(value) && isMember(EPreconditionType, value.message)
