import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import type { BlogPost } from '#/api/tasks/dashboard';
import { ScheduleService } from '#/api/tasks/ScheduleService';
import type { RecordSource } from '#/core/hooks/RecordLoader';
import { useCachedRecord } from '#/core/hooks/useCachedRecord';
import { openAddress } from '#/core/openAddress';
import { askIfOnline } from '#/core/requests/askIfOnline';
import launchLogo from '#/images/launch/launch-logo.png';
import { buildSettings } from '#/platform/buildSettings';
import { Card } from '#/ui/cards/Card';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';

import { plainText } from './plainText';
import { useSeenTo } from './SeenScroll';

const source: RecordSource<undefined, BlogPost[]> = {
  ask: () => askIfOnline(ScheduleService.getBlogPost),
};

/** The latest posts of the blog. */
export function BlogPosts() {
  const { record: posts } = useCachedRecord(source);
  const seenTo = useSeenTo();
  const [top, setTop] = useState(Infinity);
  const { blog } = buildSettings;
  if (!posts?.length && !blog) return null;
  return (
    <View style={styles.section} onLayout={({ nativeEvent }) => setTop(nativeEvent.layout.y)}>
      <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_SEMIBOLD} style={styles.heading}>
        Latest Blog Posts
      </AppText>
      <View style={styles.posts}>
        {posts?.map((post) => (
          <Post key={post.id} post={post} seenTo={seenTo - top} />
        ))}
      </View>
      {!!blog && (
        <TouchArea style={styles.visit} onPress={() => void openAddress(blog)}>
          <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_SEMIBOLD} style={styles.visitText}>
            Visit Quillmere Blog
          </AppText>
        </TouchArea>
      )}
    </View>
  );
}

function Post({ post, seenTo }: { post: BlogPost; seenTo: number }) {
  const [top, setTop] = useState(Infinity);
  const picture = post._embedded?.['wp:featuredmedia']?.[0]?.link;
  return (
    <View style={styles.place} onLayout={({ nativeEvent }) => setTop(nativeEvent.layout.y)}>
      <Card noPadding style={styles.post}>
        <View style={styles.picture}>
          {/* Pictures cost data, which a barn is short of: only those are fetched that somebody sees. */}
          {seenTo > top && (
            <Image
              alt=""
              resizeMode={picture ? 'cover' : 'contain'}
              source={picture ? { uri: picture } : launchLogo}
              style={styles.fill}
            />
          )}
        </View>
        <View style={styles.texts}>
          <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_BOLD} style={styles.title}>
            {plainText(post.title.rendered)}
          </AppText>
          <AppText fontType={ThemeConstants.SF_PRO_DISPLAY} style={styles.excerpt}>
            {plainText(post.excerpt.rendered)}
          </AppText>
          <TouchArea role="link" style={styles.more} onPress={() => void openAddress(post.link)}>
            <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_SEMIBOLD} style={styles.moreText}>
              Learn More
            </AppText>
          </TouchArea>
        </View>
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12 },
  posts: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 12 },
  // One or two in a row; the last one grows no wider than the others.
  place: { flexGrow: 1, flexShrink: 1, flexBasis: 320, maxWidth: 458 },
  heading: { marginTop: 8, fontSize: 20, lineHeight: 26, color: palette.text },
  post: { flex: 1, flexDirection: 'column' },
  picture: { height: 250, backgroundColor: palette.accent },
  fill: { width: '100%', height: '100%' },
  texts: { gap: 6, paddingHorizontal: 16, paddingTop: 12 },
  title: { fontSize: 20, lineHeight: 26, color: palette.text },
  excerpt: { fontSize: 16, lineHeight: 22, color: '#6d6d6d' },
  more: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: 48 },
  moreText: { fontSize: 16, color: palette.primary },
  visit: {
    alignSelf: 'center',
    justifyContent: 'center',
    minHeight: 48,
    paddingHorizontal: 28,
    borderRadius: 24,
    backgroundColor: palette.primary,
  },
  visitText: { fontSize: 16, color: palette.white },
});
