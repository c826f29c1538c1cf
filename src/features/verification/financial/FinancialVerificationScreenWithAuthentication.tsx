import { useRef } from 'react'
import { type ScrollView, View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import type { EVerificationStatus } from '@/base/enums'
import { UserAuthenticationWrapper } from '@/common/account/UserAuthenticationWrapper'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { Pressable } from '@/design-system/atoms/Pressable'
import { Text } from '@/design-system/atoms/Text'
import { Typography } from '@/design-system/atoms/Typography'
import { Card } from '@/design-system/components/Card'
import { Note } from '@/design-system/components/Note'
import { TaggedText } from '@/i18n/TaggedText'
import { useTranslation } from '@/i18n/useTranslation'
import { useCanUploadVerificationFile } from '@/store/api/account'
import { useGetCurrentFinancialVerification } from '@/store/api/verifications'
import { RefreshablePage } from '../RefreshablePage'
import { DeclinedNote } from '../upload/DeclinedNote'
import { DocumentForm } from '../upload/DocumentForm'
import { useDocument } from '../upload/useDocument'
import { useIsUsedUp } from '../upload/useIsUsedUp'
import { VerificationStatusRow } from '../VerificationStatusRow'
import { CooldownNote } from './CooldownNote'
import { getUploadState } from './financialRules'
import { FinancialVerificationStepCards } from './FinancialVerificationStepCards'
import { FinancialVerificationVideo } from './FinancialVerificationVideo'

export const FinancialVerificationScreenWithAuthentication = () => (
  <UserAuthenticationWrapper>
    <FinancialVerificationScreen />
  </UserAuthenticationWrapper>
)

/** Proves what a player earns. The guide and the upload serve also while the state cannot be read: the back end decides. */
function FinancialVerificationScreen() {
  const { t } = useTranslation()
  const page = useRef<ScrollView>(null)
  const verification = useGetCurrentFinancialVerification()
  const permission = useCanUploadVerificationFile('Financial')
  const status = verification.data?.status
  const { isLocked, isCoolingDown } = getUploadState(status, permission.data)
  const isUsedUp = useIsUsedUp('Financial', status)
  const refetch = () => Promise.all([verification.refetch(), permission.refetch()])

  if (!verification.data && !verification.isError) {
    return (
      <RefreshablePage refetch={refetch}>
        <ActivityIndicator />
      </RefreshablePage>
    )
  }
  return (
    <RefreshablePage ref={page} refetch={refetch}>
      <VerificationStatusRow label={t('profile.verifications.financial.verificationStatusLabel')} status={status} />
      <DeclinedNote status={status} isUsedUp={isUsedUp} />
      {!isLocked && !isCoolingDown && !isUsedUp && (
        <Pressable role="link" onPress={() => page.current?.scrollToEnd()}>
          <Text.Body1>
            <TaggedText
              textKey="profile.verifications.financial.pageInfo"
              tags={{ a: text => <Text.Body1 style={styles.link}>{text}</Text.Body1> }}
            />
          </Text.Body1>
        </Pressable>
      )}
      {isCoolingDown && <CooldownNote {...permission.data} />}
      {!isUsedUp && <Guide />}
      {!permission.data && !permission.isError && <ActivityIndicator />}
      {(permission.data || permission.isError) && !isUsedUp && (
        <Upload status={isLocked ? status : undefined} isLocked={isLocked} />
      )}
    </RefreshablePage>
  )
}

function Guide() {
  const { t } = useTranslation()
  return (
    <Card enableGutters contentContainerStyle={styles.guide}>
      <View>
        <Card.Title>{t('profile.verifications.financial.informationHeader')}</Card.Title>
        <Typography.Subtitle1>{t('profile.verifications.financial.informationDescription')}</Typography.Subtitle1>
      </View>
      <FinancialVerificationStepCards />
      <FinancialVerificationVideo />
      <Note
        variant="info"
        title={t('profile.verifications.financial.noteTitle')}
        description={t('profile.verifications.financial.noteDescription')}
      />
    </Card>
  )
}

function Upload({ status, isLocked }: { status?: EVerificationStatus; isLocked: boolean }) {
  const { t } = useTranslation()
  const document = useDocument({
    proof: { fileType: 'Financial' },
    success: t('profile.verifications.financial.uploadVerificationFileSuccessMessage'),
  })
  return (
    <View style={styles.upload}>
      <Text.H6>{t('profile.verifications.financial.uploadTitle')}</Text.H6>
      <DocumentForm texts="financial" document={document} isLocked={isLocked} status={status} />
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  link: { textDecorationLine: 'underline' },
  guide: { gap: gridSize(2) },
  upload: { gap: gridSize(2) },
}))
