import { FlashList, type FlashListProps, type FlashListRef, useFlashListContext } from '@shopify/flash-list';
import type { Ref } from 'react';
import { View, type ViewProps } from 'react-native';

type RowListProps<Row> = FlashListProps<Row> & { ref?: Ref<FlashListRef<Row>> };

/** Draws only the rows in view, and those around it. */
export function RowList<Row>(props: RowListProps<Row>) {
  return <FlashList {...props} CellRendererComponent={RowFrame} />;
}

type RowFrameProps = ViewProps & { index: number; ref: Ref<View> };

/** The size of a row may come when the list has become shorter. `FlashList` would throw, which ends the app on a phone. */
function RowFrame({ index, onLayout, ...props }: RowFrameProps) {
  const list = useFlashListContext();
  return (
    <View
      {...props}
      onLayout={(event) => {
        if (list?.getRef()?.getLayout(index)) onLayout?.(event);
      }}
    />
  );
}
