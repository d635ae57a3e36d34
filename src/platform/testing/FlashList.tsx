import type { FlashListProps } from '@shopify/flash-list'
import { Fragment, type ReactElement, type ReactNode, type Ref, useImperativeHandle } from 'react'

interface Props extends Omit<FlashListProps<unknown>, 'renderScrollComponent'> {
  ref?: Ref<{ scrollToOffset: () => void; scrollToIndex: () => void }>
  ListHeaderComponent?: ReactElement
  ListFooterComponent?: ReactElement
  renderScrollComponent: (props: object) => ReactNode
}

/** Nothing is laid out in tests: there, a long list draws all its rows. */
export function FlashList({
  ref,
  data,
  renderItem,
  keyExtractor,
  ListHeaderComponent,
  ListFooterComponent,
  renderScrollComponent,
  overrideProps,
  ...props
}: Props) {
  useImperativeHandle(ref, () => ({ scrollToOffset() {}, scrollToIndex() {} }))
  return renderScrollComponent({
    ...props,
    ...overrideProps,
    children: (
      <>
        {ListHeaderComponent}
        {data?.map((item, index) => (
          <Fragment key={keyExtractor?.(item, index) ?? index}>
            {renderItem?.({ item, index, target: 'Cell' })}
          </Fragment>
        ))}
        {ListFooterComponent}
      </>
    ),
  })
}
