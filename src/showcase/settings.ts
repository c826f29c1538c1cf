import type { TenantName } from '@/brands/config.types'

const choice = new URLSearchParams(window.location.search)

// The theme takes its tenant from the settings of the page while it loads, so this file comes before it.
if (choice.has('tenant')) {
  window.buildSettings = { ...window.buildSettings, TENANT_NAME: choice.get('tenant') as TenantName }
}

/** What the page's address asks for: `?tenant=DravenaES&appearance=dark&section=Buttons`. */
export const getChoice = (name: 'appearance' | 'section') => choice.get(name)

export function reloadAs(tenant: string) {
  const address = new URL(window.location.href)
  address.searchParams.set('tenant', tenant)
  window.location.assign(address)
}

/** Keeps the address in step, so that a reload or a link shows the same. */
export function keepChoice(name: 'appearance' | 'section', value: string) {
  const address = new URL(window.location.href)
  address.searchParams.set(name, value)
  window.history.replaceState(null, '', address)
}
