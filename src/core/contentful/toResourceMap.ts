type Item<Reference> = {
  key: string | null
  asset?: { url: string | null } | null
  value?: string | null
  reference?: Reference | null
}
/** A named value of the CMS; `asset` is the address of its file. */
export type Resource<Reference> = { asset?: string; value?: string; reference?: Reference }

/** The items by their key; a later one replaces an earlier one with the same key. */
export function toResourceMap<Reference>(items: Item<Reference>[] = []) {
  const resources: Partial<Record<string, Resource<Reference>>> = {}
  for (const { key, asset, value, reference } of items) {
    if (!key) continue
    resources[key] = {
      ...(typeof asset?.url === 'string' && { asset: asset.url }),
      ...(value && { value }),
      ...(reference && { reference }),
    }
  }
  return resources
}
