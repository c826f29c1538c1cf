import { useLayoutEffect } from 'react'
import { ButtonColumn } from '@/common/layout/ButtonColumn'
import { EmptyState } from '@/common/reads/EmptyState'
import { Button } from '@/design-system/atoms/Button'
import { useAnnouncement } from '@/design-system/hooks/useAnnouncement'
import { IconSource } from '@/design-system/icons'
import { shieldPresses } from '@/design-system/PressShield'
import { useTranslation } from '@/i18n/useTranslation'
import { FullScreen } from './FullScreen'

/** Takes the place of the reason not to play once that is over. */
export function PlayAgainState({ play, goBack }: { play: () => void; goBack: () => void }) {
  const { t } = useTranslation()
  const title = t('games.playGame.canPlayAgainTitle')
  useAnnouncement(title)
  useLayoutEffect(() => shieldPresses(), [])

  return (
    <FullScreen>
      <EmptyState icon={IconSource.Games} title={title}>
        <ButtonColumn>
          <Button title={t('actionSheets.gameInfo.playNowButton')} onPress={play} />
          <Button type="secondary" title={t('common.goBackButton')} onPress={goBack} />
        </ButtonColumn>
      </EmptyState>
    </FullScreen>
  )
}
