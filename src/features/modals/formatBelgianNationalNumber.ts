/** The number of the Belgian national register as it is printed; one of another length stays bare digits. */
export function formatBelgianNationalNumber(value: string) {
  return value.replace(/\D/g, '').replace(/^(\d\d)(\d\d)(\d\d)(\d{3})(\d\d)$/, '$1.$2.$3-$4.$5')
}
