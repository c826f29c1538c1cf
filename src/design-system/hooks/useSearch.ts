import { go } from 'fuzzysort'
import { useState } from 'react'

type SearchOptions<Item> = {
  /** The property to search; "name" if none is given. */
  key?: string
  /** The text to search, in place of a property. */
  getSearchValue?: (item: Item) => string | null | undefined
}

/** A fuzzy search in a list at hand, best matches first. */
export function useSearch<Item>(items: readonly Item[], { key = 'name', getSearchValue }: SearchOptions<Item> = {}) {
  const [searchTerm, setSearchTerm] = useState('')
  const term = searchTerm.trim()

  const filteredItems = term
    ? go(term, items, { key: getSearchValue ?? key, threshold: 0, limit: 0 }).map(({ obj }) => obj)
    : items

  return { searchTerm, setSearchTerm, filteredItems }
}
