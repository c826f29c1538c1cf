import { getSliderMargins } from './getSliderMargins'
import type { SliderConfig } from './SliderProps'

const kinds = {
  plain: { __typename: 'GamesSlider', backgroundImageMobile: null },
  picture: { __typename: 'GamesSlider', backgroundImageMobile: { url: 'https://images.example/a' } },
  section: { __typename: 'Section' },
}

test.each<{ column: (keyof typeof kinds)[]; margins: ([number, number] | undefined)[] }>([
  { column: ['picture'], margins: [[-8, -8]] },
  { column: ['section', 'picture', 'picture', 'plain'], margins: [undefined, [8, 8], [-8, 8], undefined] },
  { column: ['plain', 'picture'], margins: [undefined, [8, -8]] },
])('the column $column has the margins $margins', ({ column, margins }) => {
  const entries = column.map(kind => kinds[kind] as SliderConfig)
  expect(entries.map((_, index) => getSliderMargins(entries, index))).toEqual(
    margins.map(pair => pair && { marginTop: pair[0], marginBottom: pair[1] }),
  )
})
