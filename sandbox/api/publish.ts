/*
 * Serves published posts: lists, details, views, likes, favorites, the video feed and comments.
 * The lists come from a few filters over the world's posts, and the stats count the results of the
 * same filters, so numbers and lists agree. Routes that take a postId go through findPost, which
 * hides other people's drafts. Readers, likes and comments are stored on the post itself and
 * changed there.
 */
import { REGION_ROWS } from '@/services/location/region-rows';
import type { ApiRouter } from '../http/api-router';
import { cutPage } from '../http/cut-page';
import { readText } from '../http/fields';
import { withReplies } from '../world/comments/comments';
import type { Account } from '../world/people';
import type { Post } from '../world/posts/posts';
import type { World } from '../world/world';
import { openComments, toCommentRow } from './comments';
import { registerOwnPosts } from './own-posts';
import { favoritesSeenBy, findPost, toPostPage, toPostRow } from './post-answers';

export function registerPublish(router: ApiRouter, world: World) {
  const comments = openComments(world, { name: '评论', idsOf: 'post comments', maxPictures: 3 });
  // This is a function and not a fixed list, so each request sees the posts that are published by
  // then.
  const published = () => world.posts.filter(({ publishedAt }) => publishedAt);
  const postsOf = (authorId: unknown) =>
    published().filter(({ author }) => String(author.id) === String(authorId));
  const keptBy = ({ id }: Account) =>
    published().filter(({ favorites }) => favorites.seenBy(id).isLiked);
  const likedBy = ({ id }: Account) => published().filter(({ likes }) => likes.seenBy(id).isLiked);
  const seenBy = ({ id }: Account) => {
    // Dates become milliseconds, and 0 stands for never opened, which the filter below drops as
    // falsy. The filter gives a new array, so sorting it leaves the order of the world's posts
    // alone.
    const seenAt = ({ readers }: Post) => Number(readers.get(id) ?? 0);
    return published()
      .filter(seenAt)
      .sort((one, other) => seenAt(other) - seenAt(one));
  };

  registerOwnPosts(router, world);

  router.post('/api/v1/publish/my/stats', ({ account }) => ({
    publishCount: postsOf(account.id).length,
    favoriteCount: keptBy(account).length,
    likeCount: likedBy(account).length,
    viewCount: seenBy(account).length,
  }));

  router.post('/api/v1/publish/post/user/list', ({ account, body }) =>
    toPostPage(postsOf(body.authorUserId), account, body),
  );

  router.post('/api/v1/publish/post/list', ({ account, body }) => {
    const { listType, cityCode, mediaType } = body;
    // Just "nearby" narrows the list by city; other list types get all published posts. A missing
    // mediaType lets every kind through.
    const found = published().filter(
      (post) =>
        (listType !== 'nearby' || isInCity(post, cityCode)) &&
        (mediaType === undefined || post.mediaType === mediaType),
    );
    return toPostPage(found, account, body);
  });

  router.post('/api/v1/publish/post/detail', ({ account, body }) => {
    const post = findPost(world, body.postId, account);
    // An author's look at their own draft is neither counted nor remembered.
    if (post.publishedAt) {
      // Setting the same key again replaces the date, so a post opened twice is one entry in the
      // viewed list and moves to its front.
      post.readers.set(account.id, new Date());
      // The app tells by itself of each video that was watched.
      if (post.mediaType !== 2) post.viewCount += 1;
    }
    return toPostRow(post, account);
  });

  router.post('/api/v1/publish/post/view', ({ account, body }) => {
    const post = findPost(world, body.postId, account);
    post.readers.set(account.id, new Date());
    // Unlike the reader's single entry, this number grows with each call, also for the same
    // reader.
    post.viewCount += 1;
    return { viewCount: post.viewCount };
  });

  router.post('/api/v1/publish/post/like', ({ account, body }) => {
    const { likes } = findPost(world, body.postId, account);
    likes.toggle(account);
    // It is read after the toggle, so the app gets the new state and count.
    return likes.seenBy(account.id);
  });

  router.post('/api/v1/publish/post/favorite', ({ account, body }) => {
    const { favorites } = findPost(world, body.postId, account);
    favorites.toggle(account);
    return favoritesSeenBy(favorites, account);
  });

  router.post('/api/v1/publish/my/favorite/list', ({ account, body }) =>
    toPostPage(keptBy(account), account, body),
  );

  router.post('/api/v1/publish/my/like/list', ({ account, body }) =>
    toPostPage(likedBy(account), account, body),
  );

  router.post('/api/v1/publish/my/view/list', ({ account, body }) =>
    toPostPage(seenBy(account), account, body),
  );

  router.post('/api/v1/publish/post/video/list', ({ account, body }) => {
    const { postId, direction = 'both', pageSize = 10, excludePostIds } = body;
    const current = findPost(world, postId, account);
    const known = new Set(Array.isArray(excludePostIds) ? excludePostIds.map(String) : []);
    // The current post stays in even if it is no published video; otherwise indexOf below would
    // give -1 and both slices would be wrong.
    const videos = world.posts.filter(
      (post) => post === current || (post.publishedAt && post.mediaType === 2),
    );
    const place = videos.indexOf(current);
    // Known videos go out before the page is cut, so a page is filled with new ones. With five
    // unknown and a pageSize of 2, two are listed and hasMore is true. A side that was not asked
    // for gets an empty list, yet hasMore still tells whether it has something new.
    const cut = (posts: Post[], isWanted: boolean) => {
      const unknown = posts.filter(({ id }) => !known.has(String(id)));
      const { list } = isWanted ? cutPage(unknown, { pageSize }) : { list: [] };
      return {
        list: list.map((post) => toPostRow(post, account)),
        hasMore: unknown.length > list.length,
      };
    };
    // Reversing puts the nearest video first: at place 4 the order is 3, 2, 1, 0. The slice is a
    // copy, so videos keeps its order for the next line.
    const before = cut(videos.slice(0, place).reverse(), direction !== 'next');
    const after = cut(videos.slice(place + 1), direction !== 'prev');
    return {
      prevList: before.list,
      current: toPostRow(current, account),
      nextList: after.list,
      hasMorePrev: before.hasMore,
      hasMoreNext: after.hasMore,
    };
  });

  router.post('/api/v1/publish/comment/list', ({ account, body }) => {
    const all = findPost(world, body.postId, account).comments;
    const list = cutPage(all, body).list.map((row) => toCommentRow(row, account.id, '安徽'));
    // Pages are cut from the post's top list of comments while the total counts replies too, so it
    // can exceed the number of rows over all pages.
    return { list, total: withReplies(all).length };
  });

  router.post('/api/v1/publish/comment/like', ({ account, body }) => {
    // The app sends no postId with a like, so comments and replies of all posts are searched for
    // the id.
    const all = world.posts.flatMap((post) => withReplies(post.comments));
    const { likes } = comments.find(all, body.commentId);
    likes.toggle(account);
    return { isLiked: likes.seenBy(account.id).isLiked };
  });

  router.post('/api/v1/publish/comment/publish', ({ account, body }) =>
    comments.add(findPost(world, body.postId, account).comments, account, body),
  );
}

/** People stand in a district: its first four digits are those of its city. */
function isInCity({ cityName }: Post, districtCode: unknown): boolean {
  // For district 341525 this gives 1563415, which has to equal the first seven characters of the
  // city's city_gb. The name has to match in the same row, so a post whose city is not in the
  // table is never nearby.
  const city = `156${readText(districtCode).slice(0, 4)}`;
  return REGION_ROWS.some(
    ({ city_name, city_gb }) => city_name === cityName && city_gb.slice(0, 7) === city,
  );
}
