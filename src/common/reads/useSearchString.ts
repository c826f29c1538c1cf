import { useDebounceValue } from '@/design-system/hooks/useDebounceValue'

/** What to search for, once the player pauses. Blanks around it don't count: keyboards add one after each word. */
export function useSearchString(text: string) {
  const typed = text.trim()
  const searchString = useDebounceValue(typed)
  return { searchString, isDeferred: typed !== searchString }
}
