import { FormSheetHeader } from '@/common/sheets/FormSheetHeader'
import { Button } from '@/design-system/atoms/Button'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'

type FilterSheetHeaderProps = {
  title: string
  /** How many filters the sheet can clear. */
  count: number
  onClear: () => void
}

export function FilterSheetHeader({ title, count, onClear }: FilterSheetHeaderProps) {
  const { t } = useTranslation()
  const clearButton = () => (
    <Button
      mini
      type="tertiary"
      iconLeft={IconSource.ArrowCounterClockwise}
      title={t('games.search.clearButton', { count })}
      onPress={onClear}
    />
  )
  return <FormSheetHeader title={title} headerRight={count > 0 ? clearButton : undefined} />
}
