import type { ReactNode } from 'react'
import { useAction } from '@/base/useAction'
import { ButtonColumn } from '@/common/layout/ButtonColumn'
import { Button } from '@/design-system/atoms/Button'
import { useTranslation } from '@/i18n/useTranslation'
import { FontStylesV2 } from '@/theme'
import { ErrorState, type ErrorStateProps } from './ErrorState'

export type ErrorStateActionsProps = Pick<ErrorStateProps, 'header' | 'informationText' | 'containerStyle'> & {
  reload?: () => unknown
  goBack?: () => void
  /** Buttons that lead to what would help, above the others. */
  children?: ReactNode
}

/** The general message is no title: in a sheet it would compete with the sheet's own. */
const sentence = { ...FontStylesV2.Display6, fontWeight: 'normal' } as const

/** What a screen shows when its data could not be read, with the ways on. */
export function ErrorStateActions({
  header,
  informationText,
  containerStyle,
  reload,
  goBack,
  children,
}: ErrorStateActionsProps) {
  const { t } = useTranslation()
  // A reload that fails again leaves this state on screen, which says enough.
  const { run, isRunning } = useAction({ run: async () => reload?.(), onError: () => {} })

  return (
    <ErrorState
      header={header ?? t('common.somethingWentWrongErrorMessage')}
      headerStyle={!header && sentence}
      informationText={informationText}
      containerStyle={containerStyle}
    >
      <ButtonColumn>
        {children}
        {reload && (
          <Button
            type={children ? 'secondary' : 'primary'}
            title={t('common.reloadButton')}
            loading={isRunning}
            onPress={() => run()}
          />
        )}
        {goBack && (
          <Button
            type={reload || children ? 'secondary' : 'primary'}
            title={t('common.goBackButton')}
            onPress={() => goBack()}
          />
        )}
      </ButtonColumn>
    </ErrorState>
  )
}
