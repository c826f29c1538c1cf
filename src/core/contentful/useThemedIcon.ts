import { useUnistyles } from 'react-native-unistyles'
import type { Appearance } from '@/theme'
import type { AssetFragment } from './documents/shared'

type Icons = { icon?: AssetFragment | null; iconLight?: AssetFragment | null; iconDark?: AssetFragment | null }

export const getThemedIcon = ({ icon, iconLight, iconDark }: Icons, appearance: Appearance) =>
  (appearance === 'dark' ? iconDark : iconLight) ?? icon ?? null

/** An entry's icon for light or dark, whichever the app shows now. */
export const useThemedIcon = (item: Icons) => getThemedIcon(item, useUnistyles().theme.appearance)
