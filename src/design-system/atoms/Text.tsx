import { FontStyles } from '@/theme'
import { createTexts } from './Typography'

/** Text in the styles that all tenants share, such as `Text.Body2`. */
export const Text = createTexts(FontStyles)
