import { MissingPage } from '@/common/reads/MissingPage'
import { ReadList } from '@/common/reads/ReadList'
import { useParams } from '@/core/screens/useParams'
import { BlogCard } from './BlogCard'
import { BlogCardContentLoader } from './BlogCardContentLoader'
import { BlogCardSize } from './blogCardLook'
import { useBlogs } from './useBlogs'

export function BlogOverviewScreen() {
  const look = { size: BlogCardSize.Large, variant: useParams('BlogOverview')?.variant }
  return (
    <ReadList
      read={useBlogs()}
      getId={({ sys }) => sys.id}
      renderItem={blog => <BlogCard {...look} blog={blog} />}
      placeholder={<BlogCardContentLoader {...look} />}
      empty={<MissingPage />}
      maxCardWidth={480}
    />
  )
}
