import type { SectionItemFragment } from '@/core/contentful/documents/sections'
import { useJackpotInstances } from '../useJackpotInstances'
import { JackpotSectionItem } from './JackpotSectionItem'

type JackpotSectionProps = { config: SectionItemFragment; embedded?: boolean }

/** One jackpot beside a text; its page decides who may see it. */
export function JackpotSection({ config: { configId }, embedded }: JackpotSectionProps) {
  const { data } = useJackpotInstances(configId === null ? [] : [configId])
  return data?.[0] && <JackpotSectionItem jackpot={data[0]} embedded={embedded} />
}
