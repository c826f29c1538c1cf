import { type RouteProp, useRoute } from '@react-navigation/native'

/** The page that a tab was made for. */
export const useTabPage = () =>
  useRoute<RouteProp<Record<string, { urlIdentifier?: string } | undefined>>>().params?.urlIdentifier ?? ''
