import { Children, Fragment, type ReactNode } from 'react'
import { Divider } from '@/design-system/atoms/Divider'
import { Card } from '@/design-system/components/Card'

/** Rows of a list on one card, with a line between every two. */
export const RowsCard = ({ children }: { children: ReactNode }) => (
  <Card>
    {Children.toArray(children).map((row, index) => (
      <Fragment key={index}>
        {index > 0 && <Divider />}
        {row}
      </Fragment>
    ))}
  </Card>
)
