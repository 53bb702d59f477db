/*
 * Tests the composer as a user meets it: by typing, pressing and reading the field, the toasts and
 * the dialogs. Publishing, picking and uploading are mocks, and a held call keeps one of them open
 * so that a test can act in between. `Page` plays the screen around the composer and owns the
 * reply target.
 */
import { act, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { ApiError } from '@/core/http';
import { registerToastHandler } from '@/core/toast';
import { AlertHost } from '@/platform/alert';
import type { NewComment } from '@/services/api/comment';
import { pickMultipleImages, uploadImages } from '@/services/uploads';
import { holdNextCall } from '@/test/hold-next-call';
import { press, type } from '@/test/press';
import { CommentComposer } from './comment-composer';
import type { CommentKind } from './comment-kind';
import type { ReplyTarget } from './reply-target';

jest.mock('@/services/uploads', () => ({
  pickMultipleImages: jest.fn(),
  uploadImages: jest.fn(),
}));

const publish = jest.fn<Promise<void>, [NewComment]>();
const KIND = { name: '留言', maxPictures: 9 } as CommentKind;
const TARGET = { parentId: '1', replyUserId: '72', nickname: '老许' };
const NEXT_TARGET = { parentId: '3', replyUserId: '74', nickname: '小孟' };
/**
 * Page updates and toasts share this list, so a test can check their order too.
 */
const events: string[] = [];
const picked = (count: number) =>
  Array.from({ length: count }, (_, index) => ({ uri: `blob:${index}`, width: 8, height: 6 }));
const field = () => screen.getByLabelText<HTMLTextAreaElement>('留言');
const isDisabled = (name: string) =>
  screen.getByRole<HTMLButtonElement>('button', { name }).disabled;
let reply: (target: ReplyTarget) => void;

function Page({ start }: { start?: ReplyTarget }) {
  const [target, setTarget] = useState(start);
  // Hands the setter out, so a test can choose another reply target while a comment is being sent.
  reply = setTarget;
  return (
    <>
      <CommentComposer
        kind={KIND}
        onPublished={async () => events.push('更新')}
        onReplyTargetChange={setTarget}
        publish={publish}
        replyTarget={target}
      />
      <AlertHost />
    </>
  );
}

/**
 * Not reset between tests. The last one expects keys from 1 on, so a test before it must not
 * complete an upload through this mock.
 */
let stored = 0;
beforeEach(() => {
  // This drops the implementations as well, so the upload needs a new one before each test.
  jest.resetAllMocks();
  events.length = 0;
  registerToastHandler(({ title, message }) => events.push([title, message].join(' ').trim()));
  jest.mocked(uploadImages).mockImplementation(async (assets) =>
    assets.map(() => {
      stored += 1;
      return { url: '', key: `uploads/${stored}.png` };
    }),
  );
});

test('a reply is sent once, and then the page comes up to date', async () => {
  render(<Page start={TARGET} />);
  expect(isDisabled('发送')).toBe(true);
  type('留言', ' 谢谢 ');
  const finish = holdNextCall(publish);
  await press('发送');
  // The first call is still open, so this press must not send again.
  await press('发送');
  expect(field().readOnly).toBe(true);
  expect(publish.mock.calls).toEqual([
    [{ content: '谢谢', images: '[]', parentId: '1', replyUserId: '72' }],
  ]);
  await act(async () => finish(undefined));
  expect(events).toEqual(['更新', '评论成功']);
  expect(field()).toMatchObject({ value: '', readOnly: false, placeholder: '写留言…' });
});

test('whom the next reply answers stays when the one before has arrived', async () => {
  render(<Page start={TARGET} />);
  type('留言', '谢谢');
  const finish = holdNextCall(publish);
  await press('发送');
  // The target changes while the first reply is on its way. Its arrival may clear the text but not
  // this newer choice.
  act(() => reply(NEXT_TARGET));
  await act(async () => finish(undefined));
  expect(field()).toMatchObject({ value: '', placeholder: '回复 小孟' });
});

// An answer from the server is a plain failure. After a timeout nobody knows whether the comment
// arrived, so the message says it may have been published.
test.each([
  [new ApiError(500, '含有敏感词'), '发布失败 含有敏感词'],
  [new ApiError(0, '请求超时'), expect.stringMatching(/^请求超时 留言可能已经发布/)],
])('%j keeps what was written', async (error, told) => {
  render(<Page start={TARGET} />);
  type('留言', '谢谢');
  publish.mockRejectedValueOnce(error);
  await press('发送');
  expect(events).toEqual([told]);
  expect(field()).toMatchObject({ value: '谢谢', placeholder: '回复 老许' });
  expect(isDisabled('发送')).toBe(false);
});

test('nobody is asked about the pictures of a comment that was left', async () => {
  const { rerender } = render(<Page />);
  jest.mocked(pickMultipleImages).mockResolvedValueOnce(picked(1));
  const upload = holdNextCall(jest.mocked(uploadImages));
  await press('添加图片');
  // Takes the composer away but keeps the alert host, which could still show a dialog when the
  // upload fails.
  rerender(<AlertHost />);
  await act(async () => upload(Promise.reject(new ApiError(0, '请求超时'))));
  expect(screen.queryByRole('dialog')).toBeNull();
});

test('pictures go along, nine at most, and need no text', async () => {
  render(<Page />);
  jest.mocked(pickMultipleImages).mockResolvedValueOnce(picked(2));
  await press('添加图片');

  jest.mocked(pickMultipleImages).mockResolvedValueOnce(picked(7));
  jest.mocked(uploadImages).mockRejectedValueOnce(new ApiError(0, '请求超时'));
  await press('添加图片');
  expect(screen.getByRole('dialog', { name: '上传失败' }).textContent).toContain(
    '图片上传失败，请重试',
  );
  // Cancelling drops the seven failed pictures and keeps the first two.
  await press('取消');

  // While the picker is open, neither a second press nor sending may get through.
  const pick = holdNextCall(jest.mocked(pickMultipleImages));
  await press('添加图片');
  await press('添加图片');
  await press('发送');
  await act(async () => pick(picked(7)));
  // The limit is what is left of nine: 9 at first, then 7 with two pictures, and 7 again after the
  // failed upload.
  expect(jest.mocked(pickMultipleImages).mock.calls).toEqual([[9], [7], [7]]);
  expect(publish).not.toHaveBeenCalled();
  expect(isDisabled('添加图片')).toBe(true);

  // Removes the first of nine pictures, so keys 2 to 9 remain.
  await press('删除图片');
  await press('发送');
  const images = JSON.stringify([2, 3, 4, 5, 6, 7, 8, 9].map((number) => `uploads/${number}.png`));
  // Without text, a zero-width space goes out as the content.
  expect(publish).toHaveBeenCalledWith(expect.objectContaining({ content: '\u200B', images }));
  expect(screen.queryByRole('button', { name: '删除图片' })).toBeNull();
});
