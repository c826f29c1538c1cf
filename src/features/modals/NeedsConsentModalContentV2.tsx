import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { ReadContent } from '@/common/reads/ReadContent'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { Button } from '@/design-system/atoms/Button'
import { Text } from '@/design-system/atoms/Text'
import { CheckboxInput } from '@/design-system/components/CheckboxInput'
import { FormError } from '@/design-system/components/FormError'
import { Link } from '@/design-system/components/Link'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { TaggedText } from '@/i18n/TaggedText'
import { findTextKey, useTranslation } from '@/i18n/useTranslation'
import { getTranslation } from '@/store/helpers/getTranslation'
import type { ConsentField } from './consentForm'
import { useNeedsConsentFormV2 } from './useNeedsConsentFormV2'

export function NeedsConsentModalContentV2({ onDismiss }: { onDismiss: () => void }) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { appLanguage } = useAppLanguage()
  const [loyaltyProgram, splashQuizName] = usePromotionNames(['LoyaltyProgram', 'SplashQuizName'])
  const { read, formState, isPendingSigningConsents, errorMessage } = useNeedsConsentFormV2()

  const bind = (field: ConsentField) => ({
    value: formState.values[field],
    error: formState.errors.includes(field),
    onValueChange: (isChecked: boolean) => formState.setFieldValue(field, isChecked),
  })
  return (
    <>
      <ReadContent read={read} loader={<ActivityIndicator />} failure={{ containerStyle: styles.failure }}>
        {({ serviceContracts, preferences }) => (
          <>
            {!!serviceContracts.length && (
              <View>
                <Text.Subtitle1 role="heading" style={styles.heading}>
                  {t('modals.needsConsent.serviceContractsTitle')}
                </Text.Subtitle1>
                <Text.Body2 style={styles.description}>
                  {t('modals.needsConsent.serviceContractsDescription')}
                </Text.Body2>
                {serviceContracts.map(({ id, name, contractType, required }) => {
                  const contractName = getTranslation(name, appLanguage)
                  return (
                    <CheckboxInput
                      key={id}
                      {...bind(`serviceContracts.${id}`)}
                      required={required}
                      accessibilityLabel={contractName}
                    >
                      <TaggedText
                        textKey="modals.needsConsent.acceptText"
                        values={{ contractName }}
                        tags={{
                          a: text => (
                            <Link
                              typeStyle="display6"
                              onPress={() =>
                                navigation.navigate('ServiceContract', { serviceContractType: contractType })
                              }
                            >
                              {text}
                            </Link>
                          ),
                        }}
                      />
                    </CheckboxInput>
                  )
                })}
              </View>
            )}
            {!!preferences.length && (
              <View>
                <Text.Subtitle1 role="heading" style={styles.heading}>
                  {t('modals.needsConsent.preferencesTitle')}
                </Text.Subtitle1>
                <Text.Body2 style={styles.description}>{t('modals.needsConsent.preferencesDescription')}</Text.Body2>
                {preferences.map(({ preferenceId, preferenceName, needsApproval }) => (
                  <CheckboxInput key={preferenceId} {...bind(`preferences.${preferenceId}`)} required={needsApproval}>
                    {t(
                      findTextKey('modals.needsConsent.preferenceName', preferenceName) ??
                        'modals.needsConsent.preferenceName.unknown',
                      { loyaltyProgram, splashQuizName },
                    )}
                  </CheckboxInput>
                ))}
              </View>
            )}
            <FormError>{errorMessage}</FormError>
            <Button
              title={t('modals.needsConsent.submitButton')}
              loading={isPendingSigningConsents}
              onPress={formState.submitForm}
            />
          </>
        )}
      </ReadContent>
      {(!!read.data || read.isError) && (
        <Button type="secondary" title={t('modals.needsConsent.cancelButton')} onPress={onDismiss} />
      )}
    </>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  // Its button is as wide as the one below it.
  failure: { paddingHorizontal: 0 },
  heading: { fontWeight: 'bold' },
  description: { marginTop: gridSize(0.5), marginBottom: gridSize(2) },
}))
