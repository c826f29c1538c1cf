export { useSessionTime } from './useSessionTime'
export { useShowSessionTimeToast } from './useShowSessionTimeToast'
