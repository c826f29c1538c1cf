import { useNavigation } from '@react-navigation/native'
import { useQueryClient } from '@tanstack/react-query'
import { useEffect } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import { useNavigationsQuery } from '@/core/contentful/client/reads'
import { expireContent } from '@/core/contentful/expireContent'
import { goBackOrHome } from '@/core/screens/goBackOrHome'
import { useTranslation } from '@/i18n/useTranslation'
import { ErrorStateActions } from './ErrorStateActions'

/** Stands where a page was taken down, never was, or is of a kind that this version does not know. */
export function MissingPage() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const client = useQueryClient()
  // An editor may be about to publish it, or has given it another name, which the menus then know.
  useEffect(() => {
    void expireContent(client)
    void client.refetchQueries({ queryKey: [useNavigationsQuery.operation], type: 'active' })
    return () => void expireContent(client)
  }, [client])

  return (
    <ErrorStateActions
      header={t('common.missingPageMessage')}
      goBack={() => goBackOrHome(navigation)}
      containerStyle={styles.room}
    />
  )
}

const styles = StyleSheet.create(({ spacing }) => ({ room: { paddingVertical: spacing.gridSize(4) } }))
