import type { RefreshControlProps } from 'react-native'

/** Browsers have their own way to reload: only the scroll view that lies inside is drawn. */
export const RefreshControl = ({ children }: RefreshControlProps) => children
