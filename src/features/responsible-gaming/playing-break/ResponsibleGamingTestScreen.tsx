import { useRef } from 'react'
import type { ScrollView } from 'react-native'
import { UserAuthenticationWrapper } from '@/common/account/UserAuthenticationWrapper'
import { Button } from '@/design-system/atoms/Button'
import { Divider } from '@/design-system/atoms/Divider'
import { Typography } from '@/design-system/atoms/Typography'
import { RadioInput } from '@/design-system/components/RadioInput'
import { useTranslation } from '@/i18n/useTranslation'
import { QuestionPage } from './QuestionPage'
import { type Question, QUESTIONS, useResponsibleGamingTestForm } from './useResponsibleGamingTestForm'

export const ResponsibleGamingTestScreen = () => (
  <UserAuthenticationWrapper>
    <ResponsibleGamingTest />
  </UserAuthenticationWrapper>
)

/** Ten questions about the player's own gambling. */
function ResponsibleGamingTest() {
  const { t } = useTranslation()
  const { formState, isRunning } = useResponsibleGamingTestForm()
  const page = useRef<ScrollView>(null)
  const positions = useRef<Partial<Record<Question, number>>>({})
  const options = [
    { label: t('profile.responsibleGaming.responsibleGamingTest.yesOptionLabel'), value: true },
    { label: t('profile.responsibleGaming.responsibleGamingTest.noOptionLabel'), value: false },
  ]

  function submit() {
    void formState.handleSubmit()
    // The button lies far below the first questions.
    const missing = QUESTIONS.find(question => formState.values[`q${question}Response`] === undefined)
    if (missing) page.current?.scrollTo({ y: positions.current[missing] })
  }

  return (
    <QuestionPage ref={page} header={t('profile.responsibleGaming.responsibleGamingTest.responsibleGamingTestHeader')}>
      <Typography.Subtitle2>
        {t('profile.responsibleGaming.responsibleGamingTest.responsibleGamingTestDescription')}
      </Typography.Subtitle2>
      <Divider />
      {QUESTIONS.map(question => {
        const name = `q${question}Response` as const
        const error = formState.touched[name] ? formState.errors[name] : undefined
        return (
          <RadioInput
            key={question}
            required
            label={t(`profile.responsibleGaming.responsibleGamingTest.question${question}`)}
            options={options}
            selected={formState.values[name]}
            onChange={answer => formState.setFieldValue(name, answer)}
            error={error}
            helperText={error}
            onLayout={({ nativeEvent }) => {
              positions.current[question] = nativeEvent.layout.y
            }}
          />
        )
      })}
      <Button
        title={t('profile.responsibleGaming.responsibleGamingTest.submitButton')}
        loading={isRunning}
        onPress={submit}
      />
    </QuestionPage>
  )
}
