import type { NativeStackView } from '@react-navigation/native-stack'
import type { ComponentProps } from 'react'

type View = ComponentProps<typeof NativeStackView>

/** How the screens of a stack are to be drawn. */
export type UseScreenDescriptors = (
  stack: Pick<View, 'state' | 'descriptors'> & { covered: ReadonlySet<string> },
) => View['descriptors']
