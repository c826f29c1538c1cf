import { useState } from 'react'
import { ContentBlock } from '@/common/content/ContentBlock'
import { ResourceType } from '@/core/contentful/resourceKeys'
import { useContentfulResourceByCodename } from '@/core/contentful/useContentfulResourceByCodename'
import type { OperatorJackpotInstance } from '@/store/operations/operator-jackpots'
import { JackpotInstance } from './JackpotInstance'
import { JackpotInstanceContentLoader } from './JackpotInstanceContentLoader'

type JackpotSectionItemProps = { jackpot: OperatorJackpotInstance; embedded?: boolean }

/** A tile that opens; editors tell which jackpots are on sports. */
export function JackpotSectionItem({ jackpot, embedded }: JackpotSectionItemProps) {
  const [isOpen, setIsOpen] = useState(false)
  const { data, isLoading } = useContentfulResourceByCodename({ codename: ResourceType.Jackpots })
  const isFuskalo = !!data[`jackpotTitleConfigId${jackpot.configId}`]?.value?.toLowerCase().includes('sport')

  return (
    <ContentBlock embedded={embedded}>
      {isLoading ? (
        <JackpotInstanceContentLoader />
      ) : (
        <JackpotInstance
          key={jackpot.id}
          jackpot={jackpot}
          isOpen={isOpen}
          toggle={() => setIsOpen(!isOpen)}
          isFuskalo={isFuskalo}
        />
      )}
    </ContentBlock>
  )
}
