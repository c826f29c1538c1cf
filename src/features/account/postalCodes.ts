/** The shapes of postal codes with the countries that have them; elsewhere any code will do. */
const shapes = {
  '\\d{3}': 'FO IS',
  '\\d{4}': 'AL AM AT AU BD BE BG CH CY DK GE GL HU LI MK NO NZ PH TN ZA',
  '\\d{5}': 'BA DE DZ EE ES FI HR ID IT JO KE KW MA ME MX MY PK SM TH TR UA VA XK',
  '\\d{6}': 'BY CN IN KZ RO RU SG VN',
  '\\d{5,6}': 'RS',
  '\\d{3} ?\\d{2}': 'CZ GR SE SK',
  '\\d{2} ?\\d{3}': 'FR MC',
  '\\d{2}-?\\d{3}': 'PL',
  '\\d{4} ?[A-Z]{2}': 'NL',
  '\\d{4}(-?\\d{3})?': 'PT',
  '\\d{5}(-?\\d{4})?': 'US',
  '\\d{5}-?\\d{3}': 'BR',
  '\\d{3}-?\\d{4}': 'JP',
  '\\d{5}(\\d{2})?': 'IL',
  '(AD)?\\d{3}': 'AD',
  '(L-?)?\\d{4}': 'LU',
  '(LV-?)?\\d{4}': 'LV',
  '(LT-?)?\\d{5}': 'LT',
  '(MD-?)?\\d{4}': 'MD',
  '(SI-?)?\\d{4}': 'SI',
  '[A-Z]{3} ?\\d{4}': 'MT',
  '[A-Z]\\d[A-Z] ?\\d[A-Z]\\d': 'CA',
  '[A-Z]{1,2}\\d[A-Z\\d]? ?\\d[A-Z]{2}': 'GB GG IM JE',
}

/** Whether a postal code can be one of the country. */
export function isPostalCodeOf(countryCode: string, postalCode: string) {
  const shape = Object.entries(shapes).find(([, countries]) => countries.split(' ').includes(countryCode))?.[0]
  return !shape || new RegExp(`^${shape}$`, 'i').test(postalCode.trim())
}
