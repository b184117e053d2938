import { type RefObject, useEffect, useMemo } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import type { PedigreeTree } from '#/api/pedigrees/PedigreeTree';
import type { PedigreeSettings } from '#/core/settings/PedigreeSettings';
import { type CardActions, CardHost } from '#/pedigree/card/CardHost';
import { cardLook } from '#/pedigree/card/cardLook';
import { HorizontalPedigree } from '#/pedigree/layouts/HorizontalPedigree';
import { VerticalPedigree } from '#/pedigree/layouts/VerticalPedigree';
import { generationsOf } from '#/pedigree/tree/generationsOf';
import { useScrollDirection } from '#/ui/core/useScrollDirection';
import type { ZoomMotion } from '#/ui/zoom/ZoomMotion';
import { ZoomView } from '#/ui/zoom/ZoomView';

type PedigreeCardsProps = {
  tree: PedigreeTree;
  settings: PedigreeSettings;
  zoom: ZoomMotion;
  isTab: boolean;
  hasSubjectMenu: boolean;
  isStored: boolean;
  actions: RefObject<CardActions>;
};

/** The tree in the layout that the account has chosen. */
export function PedigreeCards({
  tree,
  settings,
  zoom,
  isTab,
  hasSubjectMenu,
  isStored,
  actions,
}: PedigreeCardsProps) {
  const { width, height } = useWindowDimensions();
  const isUpright = height >= width;
  const host = useMemo(
    () => ({ look: cardLook(settings), isUpright, isTab, hasSubjectMenu, isStored, actions }),
    [settings, isUpright, isTab, hasSubjectMenu, isStored, actions],
  );

  const followScroll = useScrollDirection();
  const generations = useMemo(() => generationsOf(tree), [tree]);
  // For another animal or another number of generations, the zoom goes back to its start.
  const treeKey = `${tree.g1?.id} ${generations.length}`;
  useEffect(() => zoom.restart(), [zoom, treeKey]);

  return (
    <CardHost value={host}>
      {settings.layout === 'horizontal' ? (
        <View
          style={styles.frame}
          onLayout={(event) => {
            // The tree has no end. What counts is whether the first card, in the middle, leaves room for the help button.
            followScroll.onContentSizeChange(0, cardWithRoom);
            followScroll.onLayout(event);
          }}
        >
          <ZoomView motion={zoom}>
            <HorizontalPedigree generations={generations} />
          </ZoomView>
        </View>
      ) : (
        <ScrollView
          key={treeKey}
          contentContainerStyle={styles.content}
          scrollEventThrottle={100}
          {...followScroll}
        >
          <VerticalPedigree generations={generations} />
        </ScrollView>
      )}
    </CardHost>
  );
}

/** The height of a frame whose middle holds a card of 320 points, with the help button below it. */
const cardWithRoom = 420;

// The help button floats over the end.
const styles = StyleSheet.create({ content: { paddingBottom: 60 }, frame: { flex: 1 } });
