import sharp from 'sharp'
import { brands } from '../../standin/cms/brands'
import { drawIconPath } from '../../standin/pictures/icons'

/** The sign of a brand on its colours; `share` is how much of the width it takes. */
function drawAppIcon({ theme, sign }: (typeof brands)[number], share: number) {
  const { accent } = theme.light.color.surface.gradient
  const start = 512 * (1 - share)
  return `<svg xmlns="http://www.w3.org/2000/svg" width="1024" height="1024"><defs>
<linearGradient id="ground" x2="0" y2="1"><stop offset=".25" stop-color="${accent['brand-stop_1-default']}"/><stop offset="1" stop-color="${accent['brand-stop_2-default']}"/></linearGradient>
<radialGradient id="light" cy=".1" r=".8"><stop stop-color="#fff" stop-opacity=".28"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient></defs>
<rect width="1024" height="1024" fill="url(#ground)"/><rect width="1024" height="1024" fill="url(#light)"/>
<g transform="translate(${start} ${start}) scale(${4 * share})"><g transform="translate(0 5)" opacity=".22">${drawIconPath(sign.mark, 'fill')}</g><g fill="${sign.ink}">${drawIconPath(sign.mark, 'fill')}</g></g></svg>`
}

/** Android cuts a shape of its own out of the middle, so its icon has a smaller sign. */
const shares = { icon: 0.64, 'adaptive-icon': 0.46 }

export const drawAppIcons = () =>
  Promise.all(
    brands.flatMap(brand =>
      Object.entries(shares).map(async ([name, share]) => {
        const picture = sharp(Buffer.from(drawAppIcon(brand, share))).flatten()
        const file = `${brand.tenant}/${name}.png`
        return [file, await picture.png({ palette: true, effort: 10, dither: 0.8 }).toBuffer()] as const
      }),
    ),
  )
