import type { UseScreenDescriptors } from './ScreenDescriptors.types'

type Stack = Parameters<UseScreenDescriptors>[0]

/** What tells a page from the one that it has opened above. */
export function getOpening({ routes }: Stack['state'], descriptors: Stack['descriptors'], key: string) {
  const index = routes.findIndex(route => route.key === key)
  const before = routes[index - 1]
  return {
    isFirst: !before,
    title: descriptors[key]?.options.title,
    titleBefore: before && descriptors[before.key]?.options.title,
  }
}
