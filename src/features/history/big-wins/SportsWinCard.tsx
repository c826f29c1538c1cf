import { format } from '@/base/format/format'
import { Typography } from '@/design-system/atoms/Typography'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import type { UserSportsWin } from '@/store/operations/account'
import { UserWinCard, WinFigure } from './UserWinCard'

/** A bet that was won. */
export function SportsWinCard({ win }: { win: UserSportsWin }) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const [selection, ...others] = win.selections ?? []
  return (
    <UserWinCard
      name={selection && !others.length ? selection.betEvent : t('profile.myBigWins.multiSelectionNameLabel')}
      win={win}
    >
      <WinFigure label={t('profile.myBigWins.stakeLabel')}>
        <Typography.Display6>{format(win.stake, appLanguage)}</Typography.Display6>
      </WinFigure>
    </UserWinCard>
  )
}
