/*
 * Keeps the rules for comments in one place for articles and posts. openComments is bound to a
 * world and to the rules of one family, and then finds and adds comments in whatever list the
 * caller passes, changing that list in place. Threads have two levels: a reply goes into the
 * replies of its top comment, and `answered` remembers whom it addresses. toCommentRow turns a
 * stored comment into the row that a given viewer gets.
 */
import { type Fields, Refusal } from '../http/api-router';
import { readLimitedText, readPicture, readTexts } from '../http/fields';
import type { Author } from '../world/authors';
import type { Comment } from '../world/comments/comments';
import { dateTimeText } from '../world/date-time-text';
import { findById } from '../world/ids';
import { Likes } from '../world/likes';
import type { World } from '../world/world';

const MAX_LENGTH = 500;

interface CommentRules {
  /** What the app calls a comment here. */
  name: '留言' | '评论';
  /**
   * Names the sequence from which world.nextId draws the ids.
   */
  idsOf: 'article comments' | 'post comments';
  maxPictures: number;
}

/** What the two families with comments have in common. */
export function openComments(world: World, { name, idsOf, maxPictures }: CommentRules) {
  function find(comments: Comment[], commentId: unknown): Comment {
    const comment = findById(comments, commentId);
    if (!comment) throw new Refusal(`这条${name}已被删除`);
    return comment;
  }

  // Checks the text and the number of pictures before the keys are resolved. The pictures are
  // stored as JSON text, and toCommentRow passes that text on unparsed.
  function read(author: Author, body: Fields): Comment {
    const content = readLimitedText(body.content, name, MAX_LENGTH);
    const pictures = readTexts(body.images, '图片');
    if (pictures.length > maxPictures) throw new Refusal(`图片最多 ${maxPictures} 张`);
    return {
      id: world.nextId(idsOf),
      author,
      content,
      images: JSON.stringify(pictures.map((key) => readPicture(world, key, '图片'))),
      createdAt: dateTimeText(new Date()),
      likes: new Likes(),
      replies: [],
    };
  }

  return {
    find,
    /** Puts it on top, or below the one that it answers. */
    add(comments: Comment[], author: Author, body: Fields) {
      const { parentId, replyUserId } = body;
      // Only a missing parentId makes a top comment; any other value has to be found, or the reply
      // is refused.
      if (parentId === undefined) {
        comments.unshift(read(author, body));
        return;
      }
      // Searches top comments only. Who answers a reply therefore names the top comment as parent
      // and the other person in replyUserId.
      const parent = find(comments, parentId);
      parent.replies.push({ ...read(author, body), answered: findAnswered(parent, replyUserId) });
    },
  };
}

/** Whoever answers the comment itself needs to name nobody. */
function findAnswered({ author, replies }: Comment, userId: unknown): Author | undefined {
  // The author of the top comment gives undefined even if they replied below it too. So does a
  // user without a reply in this thread, and the row then has an empty replyNickname.
  if (String(author.id) === String(userId)) return undefined;
  return replies.find((reply) => String(reply.author.id) === String(userId))?.author;
}

/** Only posts tell from where their comments come. */
export function toCommentRow(comment: Comment, viewerId: unknown, location?: string): object {
  // Calls itself for the replies, which ends one level down, since replies are created with no
  // replies of their own. Viewer and location are handed down unchanged.
  const { id, author, answered, content, images, createdAt, likes, replies } = comment;
  return {
    commentId: id,
    userId: author.id,
    nickname: author.nickname,
    avatarUrl: author.avatarUrl,
    replyNickname: answered?.nickname ?? '',
    content,
    images,
    createdAt,
    location,
    ...likes.seenBy(viewerId),
    replyCount: replies.length,
    childComments: replies.map((reply) => toCommentRow(reply, viewerId, location)),
  };
}
