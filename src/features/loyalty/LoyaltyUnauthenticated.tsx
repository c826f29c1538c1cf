import { useWindowDimensions, View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { ButtonColumn } from '@/common/layout/ButtonColumn'
import { usePromotionNames } from '@/common/promotions/usePromotionNames'
import { MissingPage } from '@/common/reads/MissingPage'
import { ReadContent } from '@/common/reads/ReadContent'
import { PageType } from '@/core/contentful/contentKinds'
import { usePage } from '@/core/contentful/usePage'
import { useParams } from '@/core/screens/useParams'
import { Auth0ScreenHint } from '@/core/session/login-page/Auth0ScreenHint'
import { useAuth0Authorize } from '@/core/session/login-page/useAuth0Authorize'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { Button } from '@/design-system/atoms/Button'
import { Image } from '@/design-system/atoms/Image'
import { Text } from '@/design-system/atoms/Text'
import { SafeAreaScrollView } from '@/design-system/components/SafeAreaScrollView'
import { useContentfulImage } from '@/design-system/hooks/useContentfulImage'
import { useTranslation } from '@/i18n/useTranslation'
import { LoyaltyRankCarousel } from './LoyaltyRankCarousel'

/** Width over height. */
const PICTURE_RATIO = 964 / 340

/** What the club offers, for visitors. */
export function LoyaltyUnauthenticated() {
  const { t } = useTranslation()
  const { width } = useWindowDimensions()
  const { urlIdentifier } = useParams('LoyaltyOverview')
  const page = usePage({ urlIdentifier, pageType: PageType.Club })
  const picture = useContentfulImage(page.data?.clubContent?.clubImage?.url, { width })
  const { authorize, authorizing } = useAuth0Authorize()
  const [loyaltyProgramName = ''] = usePromotionNames(['LoyaltyProgram'])

  return (
    <ReadContent read={page} loader={<ActivityIndicator />} empty={<MissingPage />}>
      {({ clubContent }) => (
        <SafeAreaScrollView disableGutters edges={[]}>
          {!!picture && <Image source={{ uri: picture }} width={width} height={width / PICTURE_RATIO} />}
          <View style={styles.texts}>
            {!!clubContent?.clubText && <Text.Body1>{clubContent.clubText}</Text.Body1>}
            <Text.H6 role="heading">{t('promo.loyalty.overview.ranksAndBenefitsLabel')}</Text.H6>
          </View>
          <LoyaltyRankCarousel />
          <View style={styles.button}>
            <ButtonColumn>
              <Button
                title={t('promo.loyalty.overview.activateButton', { loyaltyProgramName })}
                loading={authorizing?.screenHint === Auth0ScreenHint.Signup}
                onPress={() => authorize({ screenHint: Auth0ScreenHint.Signup })}
              />
            </ButtonColumn>
          </View>
        </SafeAreaScrollView>
      )}
    </ReadContent>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  texts: { gap: gridSize(2), padding: gridSize(2), paddingBottom: 0 },
  button: { paddingHorizontal: gridSize(2), paddingVertical: gridSize(3) },
}))
