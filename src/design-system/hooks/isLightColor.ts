import { getBrightness } from '@/theme/getBrightness'

export const isLightColor = (color: string) => getBrightness(color) >= 128
