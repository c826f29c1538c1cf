import type { TenantName } from '@/platform/config.types'

/** The brands of one family, whose vouchers carry its star. */
const tenantsWithPicture: TenantName[] = ['VelmoraBE', 'VelmoraNL', 'Riridovaduv', 'Zorevirerora']
export const hasVoucherPicture = (tenant: TenantName) => tenantsWithPicture.includes(tenant)

/** In groups of four, as it is printed. */
export const formatVoucherCode = (code: string) => code.match(/.{1,4}/g)?.join(' ') ?? ''
