import { StyleSheet } from 'react-native-unistyles'
import { RichText } from '@/common/content/RichText'
import { useHelpPage } from '@/core/contentful/useHelpPage'
import { mapRead } from '@/core/reading/mapRead'
import { useParams } from '@/core/screens/useParams'
import { Typography } from '@/design-system/atoms/Typography'
import { Card } from '@/design-system/components/Card'
import { useTranslation } from '@/i18n/useTranslation'
import { findArticle } from './articles'
import { ArticlesCard } from './ArticlesCard'
import { HelpScreen } from './HelpScreen'

export function HelpArticleScreen() {
  const { t } = useTranslation()
  const { articleId } = useParams('HelpArticle')

  return (
    <HelpScreen part="article" read={mapRead(useHelpPage(), page => findArticle(page, articleId))}>
      {({ article, related }) => (
        <>
          <Card enableGutters contentContainerStyle={styles.article}>
            <Typography.Display3 role="heading" style={styles.bold}>
              {article.title}
            </Typography.Display3>
            <RichText document={article.content?.json} />
          </Card>
          <Typography.Display5 role="heading" style={[styles.bold, styles.subtitle]}>
            {t('help.article.relatedArticles')}
          </Typography.Display5>
          <ArticlesCard articles={related} emptyTitle={t('help.article.emptyStateTitle')} />
        </>
      )}
    </HelpScreen>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  article: { gap: gridSize(2) },
  bold: { fontWeight: 'bold' },
  subtitle: { marginTop: gridSize() },
}))
