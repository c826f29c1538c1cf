import { PixelRatio } from 'react-native'
import { config } from '@/brands/config'

export const ContentfulImageFormat = { Jpg: 'jpg', Png: 'png', WebP: 'webp', Gif: 'gif', Avif: 'avif' } as const
export type ContentfulImageFormat = (typeof ContentfulImageFormat)[keyof typeof ContentfulImageFormat]

type ContentfulImageOptions = {
  format?: ContentfulImageFormat
  fit?: string
  /** In points, like the height. */
  width?: number
  height?: number
}

const pixelRatio = PixelRatio.get()

/** The address of a CMS picture in the size and format wanted; other addresses come back as they are. */
export function useContentfulImage<Address extends string | null | undefined>(
  address: Address,
  { format, fit, width = 0, height = 0 }: ContentfulImageOptions = {},
) {
  const host = config.CONTENTFUL_IMAGES_HOST
  if (!address || !host || !address.includes(host)) return address

  const url = new URL(address, `https://${host}`)
  const parameters = { fm: format, fit, w: Math.round(width * pixelRatio), h: Math.round(height * pixelRatio) }
  for (const [name, value] of Object.entries(parameters)) if (value) url.searchParams.set(name, String(value))
  return url.href
}
