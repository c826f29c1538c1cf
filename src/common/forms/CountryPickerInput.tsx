import { useEffect } from 'react'
import { getFlagEmoji } from '@/base/format/text'
import { useLocale } from '@/i18n/useLocale'
import { useTranslation } from '@/i18n/useTranslation'
import { getRegionNames } from '@/platform/regionNames'
import { PickerInput, type PickerInputProps } from './PickerInput'
import { useCountries } from './useCountries'

/** The countries in which players may live; the one where the player is comes preselected. */
export function CountryPickerInput(props: Omit<PickerInputProps, 'options' | 'reload' | 'searchPlaceholder'>) {
  const { selectedValue, onValueChange } = props
  const { t } = useTranslation()
  const { code: locale } = useLocale()
  const { data, isError, refetch } = useCountries()
  const countries = data?.filter(country => !country.isBlockedFromRegistration && !country.isGloballyBlocked)

  const getName = getRegionNames(locale)
  // Made once: phones take seconds to sort with localeCompare(), which makes one for each comparison.
  const { compare } = new Intl.Collator(locale)
  const options = countries
    ?.map(({ code, name }) => ({ label: getName(code) ?? name, value: code, emoji: getFlagEmoji(code) }))
    .sort((one, other) => compare(one.label, other.label))

  const currentCode = countries?.find(({ isCurrent }) => isCurrent)?.code
  const current = options?.findIndex(({ value }) => value === currentCode) ?? -1
  const preselected = typeof selectedValue === 'string' ? -1 : current
  useEffect(() => {
    if (currentCode && preselected >= 0) onValueChange?.(currentCode, preselected)
  }, [currentCode, preselected, onValueChange])

  return (
    <PickerInput
      {...props}
      options={options}
      reload={isError ? refetch : undefined}
      searchPlaceholder={t('common.searchCountriesPlaceholder')}
    />
  )
}
