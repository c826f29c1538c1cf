import { mkdirSync, writeFileSync } from 'node:fs'
import sharp from 'sharp'
import { animations } from './animations'
import { drawAppIcons } from './appIcons'
import { drawFigures } from './figures'
import { jackpotPictures } from './jackpots'
import { pack } from './lottie'
import { pictures } from './pictures'

function write(file: string, content: Uint8Array, folder = 'src/common/assets') {
  const target = new URL(`../../${folder}/${file}`, import.meta.url)
  mkdirSync(new URL('.', target), { recursive: true })
  writeFileSync(target, content)
}

for (const [file, svg] of Object.entries({ ...jackpotPictures, ...pictures })) {
  write(
    `${file}.png`,
    await sharp(Buffer.from(svg)).png({ palette: true, quality: 90, effort: 10, dither: 0.6 }).toBuffer(),
  )
}
for (const [name, content] of Object.entries(animations)) write(`lottie/${name}.lottie`, pack(name, content))
for (const [file, content] of await drawAppIcons()) write(file, content, 'native/icons')
for (const [name, content] of await drawFigures()) write(`${name}.webp`, content, 'standin/pictures/figures')
