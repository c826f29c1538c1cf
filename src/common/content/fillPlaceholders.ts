/** Puts what is known of the player into an address. A placeholder without a value stays as the editor wrote it. */
export function fillPlaceholders(address: string, values: Readonly<Record<string, unknown>>) {
  return address.replace(/\{(\w+)\}/g, (placeholder, name: string) => {
    const value = Object.hasOwn(values, name) ? values[name] : undefined
    return value === undefined || value === null ? placeholder : encodeURIComponent(String(value))
  })
}
