import { brand } from '@/brands/brand'

/** Whether the tab bar has a button for the side menu. */
export const HAS_NAVIGATION_SHEET = brand.hasNavigationSheet
