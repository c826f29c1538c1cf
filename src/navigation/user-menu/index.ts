export { UserMenuDrawer } from '../UserMenuDrawer'
export { UserMenuHeaderRight } from './UserMenuHeaderRight'
export { useUserMenuDrawer } from './useUserMenuDrawer'
export { useUserMenuHeaderOptions } from './useUserMenuHeaderOptions'
