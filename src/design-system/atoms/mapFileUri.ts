import { PixelRatio } from 'react-native'
import { config } from '@/brands/config'

/** The widths in pixels that the image optimiser serves. */
const WIDTH_STEPS = [16, 32, 48, 64, 96, 128, 256, 384, 640, 750, 828, 1080, 1200, 1920, 2048, 3840]
const QUALITY = 75

const pixelRatio = PixelRatio.get()

/** The address to load a picture from: those of our CDN go through the image optimiser, in the size they are drawn. */
export function mapFileUri(address: string, width?: number) {
  if (address.startsWith('//')) return `https:${address}`

  const { CDN_BASE_URL, IMGOPTI_BASE_URL } = config
  if (!CDN_BASE_URL || !IMGOPTI_BASE_URL || !width || !address.includes(CDN_BASE_URL)) return address

  const step = WIDTH_STEPS.find(pixels => pixels >= width * pixelRatio)
  return step ? `${IMGOPTI_BASE_URL}/?url=${encodeURIComponent(address)}&w=${step}&q=${QUALITY}` : address
}
