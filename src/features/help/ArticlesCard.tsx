import { RowsCard } from '@/common/layout/RowsCard'
import { EmptyState } from '@/common/reads/EmptyState'
import { Card } from '@/design-system/components/Card'
import type { HelpArticle } from './articles'
import { HelpArticleItem } from './HelpArticleItem'

/** Articles on a card, or the words that tell why there are none. */
export const ArticlesCard = ({ articles, emptyTitle }: { articles: readonly HelpArticle[]; emptyTitle?: string }) =>
  articles.length ? (
    <RowsCard>
      {articles.map(article => (
        <HelpArticleItem key={article.sys.id} article={article} />
      ))}
    </RowsCard>
  ) : (
    <Card>
      <EmptyState title={emptyTitle} />
    </Card>
  )
