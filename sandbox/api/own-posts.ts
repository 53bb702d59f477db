/*
 * Lets people save, publish, delete and list their own posts. A post is a draft until publishedAt
 * is set, and that field alone decides which of the two lists shows it. Changes go through
 * findOwn, which refuses posts of other authors. Saving and publishing both end in putOnTop, so
 * world.posts keeps the post touched last in front.
 */
import { type ApiRouter, type Fields, Refusal } from '../http/api-router';
import { readLimitedText, readPicture, readText } from '../http/fields';
import { Likes } from '../world/likes';
import type { Account } from '../world/people';
import type { Post } from '../world/posts/posts';
import type { World } from '../world/world';
import { findPost, toPostPage } from './post-answers';

const MAX_PICTURES = 9;
const MAX_TITLE = 60;

/** What people do with their own posts. */
export function registerOwnPosts(router: ApiRouter, world: World) {
  const findOwn = (postId: unknown, account: Account) => {
    const post = findPost(world, postId, account);
    if (post.author !== account) throw new Refusal('只能修改自己的动态');
    return post;
  };
  const putOnTop = (post: Post) => {
    // Serves new and known posts alike: a known one is removed from its old place first, so it
    // never appears twice. The list is replaced rather than changed in place, so it must be read
    // from world each time.
    world.posts = [post, ...world.posts.filter((other) => other !== post)];
  };

  router.post('/api/v1/publish/post/save', ({ account, body }) => {
    const post =
      body.postId === undefined ? newDraft(world, account) : findOwn(body.postId, account);
    // readPost finishes before anything is assigned, so a refused field leaves the stored post as
    // it was. A new draft joins the world only afterwards, so a refusal leaves no empty post
    // behind. Likes, comments and other fields that readPost does not return are kept.
    Object.assign(post, readPost(world, post, body), { updatedAt: new Date() });
    putOnTop(post);
    return { postId: post.id };
  });

  router.post('/api/v1/publish/post/publish', ({ account, body }) => {
    const post = findOwn(body.postId, account);
    // Called only for its refusal; the text it returns is dropped. Saving sets no limit on the
    // title, so a draft may hold one that cannot be published yet.
    readLimitedText(post.title, '标题', MAX_TITLE);
    // Publishing again keeps the first date.
    post.publishedAt ??= new Date();
    putOnTop(post);
  });

  router.post('/api/v1/publish/post/delete', ({ account, body }) => {
    const post = findOwn(body.postId, account);
    world.posts = world.posts.filter((other) => other !== post);
  });

  router.post('/api/v1/publish/post/draft/list', ({ account, body }) => {
    const drafts = world.posts.filter((post) => post.author === account && !post.publishedAt);
    return toPostPage(drafts, account, body);
  });

  router.post('/api/v1/publish/post/my/list', ({ account, body }) => {
    const published = world.posts.filter((post) => post.author === account && post.publishedAt);
    return toPostPage(published, account, body);
  });
}

/**
 * nextId is taken out of the world and called on its own, so it must work without its this.
 */
function newDraft({ nextId }: World, author: Account): Post {
  return {
    id: nextId('posts'),
    author,
    title: '',
    content: '',
    price: 0,
    priceUnit: '',
    cityName: '合肥市',
    mediaType: 0,
    coverUrl: '',
    images: [],
    vodVid: '',
    vodCoverUrl: '',
    viewCount: 0,
    likes: new Likes(),
    favorites: new Likes(),
    comments: [],
    readers: new Map(),
    updatedAt: new Date(),
  };
}

function readPost(world: World, stored: Post, body: Fields): Partial<Post> {
  // Pictures the post already has are passed along as known, since the app sends them back with
  // every save.
  const known = [stored.coverUrl, ...stored.images.map(({ url }) => url)];
  const readKey = (value: unknown, name: string) => readPicture(world, value, name, known);
  const images = Array.isArray(body.images) ? body.images : [];
  // Counted before any picture is read, so a list that is too long is refused as a whole.
  if (images.length > MAX_PICTURES) throw new Refusal(`图片最多 ${MAX_PICTURES} 张`);
  const { mediaType } = body;
  if (mediaType !== 0 && mediaType !== 1 && mediaType !== 2) throw new Refusal('动态类型有误');
  // A save replaces all of these fields: leaving out the cover or the images clears them. A width
  // or height that is missing or not a number becomes 0 instead of NaN.
  return {
    title: readText(body.title),
    content: readText(body.content),
    mediaType,
    coverUrl: body.coverUrl === undefined ? '' : readKey(body.coverUrl, '封面'),
    images: images.map(({ url, width, height }) => ({
      url: readKey(url, '图片'),
      width: Number(width) || 0,
      height: Number(height) || 0,
    })),
    vodVid: readText(body.vodVid),
    vodCoverUrl: readText(body.vodCoverUrl),
  };
}
