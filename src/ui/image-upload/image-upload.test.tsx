/*
 * Tests ImageUpload inside a small form, with picking, uploading and the preview mocked. Field
 * keeps the list in state and hands each change back as new props, as a real owner would. The
 * tests press buttons by their labels and then read what the images and urls mocks received; the
 * alert host is real, so a failed upload can be tried again from its dialog.
 */
import { act, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { ApiError } from '@/core/http';
import { AlertHost } from '@/platform/alert';
import { pickMultipleImages, pickSingleImage, uploadImages } from '@/services/uploads';
import { holdNextCall } from '@/test/hold-next-call';
import { press } from '@/test/press';
import { previewImages } from '@/ui/image-preview';
import { ImageUpload, type UploadedImage } from '@/ui/image-upload';

jest.mock('@/services/uploads', () => ({
  pickMultipleImages: jest.fn(),
  pickSingleImage: jest.fn(),
  uploadImages: jest.fn(),
}));
jest.mock('@/ui/image-preview', () => ({ previewImages: jest.fn() }));

const urls = jest.fn();
const images = jest.fn();
const picked = (name: string) => ({ uri: `blob:${name}`, width: 8, height: 6 });
const stored = (key: string) => ({ url: key, key });
/**
 * Finds the tile under either label, and gives null once there is no room left.
 */
const addTile = () => screen.queryByRole('button', { name: /^(添加|选择)图片$/ });

interface FieldProps {
  start?: UploadedImage[];
  single?: boolean;
  enablePreview?: boolean;
}

function Field({ start = [], ...props }: FieldProps) {
  const [list, setList] = useState(start);
  // Lets the mock record each list and also store it, so the component is drawn again with what it
  // reported.
  images.mockImplementation(setList);
  return (
    <>
      <ImageUpload
        {...props}
        images={list}
        maxCount={3}
        onImagesChange={images}
        onUrlsChange={urls}
      />
      <AlertHost />
    </>
  );
}

// Clears the recorded calls but not the implementations, so each test sets the answers it depends
// on.
beforeEach(() => jest.clearAllMocks());

test('fills the room that is left, previews what it shows, and submits keys', async () => {
  render(
    <Field
      start={[
        { uri: '', url: 'https://a.test/1.png' },
        { uri: 'blob:draft', url: '' },
      ]}
    />,
  );
  // Keeps the picker open until choose is called, which leaves time to press again meanwhile.
  const choose = holdNextCall(jest.mocked(pickMultipleImages));
  jest.mocked(uploadImages).mockResolvedValue([stored('uploads/3.png')]);
  await press('添加图片');
  await press('添加图片');
  await act(async () => choose([picked('3')]));
  // The second press opened no other picker. The 1 is the room left: three allowed, less the two
  // already there.
  expect(jest.mocked(pickMultipleImages).mock.calls).toEqual([[1]]);
  // The draft takes up room but has no url yet, so it isn't submitted.
  expect(urls).toHaveBeenLastCalledWith(['https://a.test/1.png', 'uploads/3.png']);
  expect(addTile()).toBeNull();

  await press('预览图片', 'button', 2);
  // A url goes before the local uri, the draft falls back to its blob, and a stored key becomes a
  // full address with a single slash before it.
  expect(previewImages).toHaveBeenCalledWith(
    ['https://a.test/1.png', 'blob:draft', expect.stringMatching(/^http.*[^/]\/uploads\/3\.png$/)],
    2,
  );
  await press('删除图片');
  expect(images).toHaveBeenLastCalledWith([
    { uri: 'blob:draft', url: '' },
    { uri: 'blob:3', url: 'uploads/3.png' },
  ]);
  expect(urls).toHaveBeenLastCalledWith(['uploads/3.png']);
  expect(addTile()).toBeTruthy();
});

test('a picture that is removed while another one is picked stays away', async () => {
  render(<Field start={['uploads/1.png', 'uploads/2.png'].map((url) => ({ uri: '', url }))} />);
  const choose = holdNextCall(jest.mocked(pickMultipleImages));
  jest.mocked(uploadImages).mockResolvedValue([stored('uploads/3.png')]);
  await press('添加图片');
  await press('删除图片');
  // The pick ends after the removal. Adding to the list as it was when the picker opened would
  // bring uploads/1.png back.
  await act(async () => choose([picked('3')]));
  expect(urls).toHaveBeenLastCalledWith(['uploads/2.png', 'uploads/3.png']);
});

test('a double press removes one picture', async () => {
  render(<Field start={['uploads/1.png', 'uploads/2.png'].map((url) => ({ uri: '', url }))} />);
  await press('删除图片');
  await press('删除图片');
  // One call alone: the second press must not take the picture that moved into the first one's
  // place.
  expect(urls.mock.calls).toEqual([[['uploads/2.png']]]);
});

test('holds one picture when single, which can go without a preview', async () => {
  jest.mocked(pickSingleImage).mockResolvedValue(picked('1'));
  jest.mocked(uploadImages).mockResolvedValue([stored('uploads/1.png')]);
  render(<Field enablePreview={false} single />);
  await press('选择图片');
  expect(addTile()).toBeNull();
  await press('预览图片');
  expect(previewImages).not.toHaveBeenCalled();
  await press('删除图片');
  // The removal reports an empty list and doesn't skip the call, so a form learns that the picture
  // is gone.
  expect(urls.mock.calls).toEqual([[['uploads/1.png']], [[]]]);
  expect(addTile()).toBeTruthy();
});

test('a failed batch says why and adds nothing until it is tried again, a failed picker says nothing', async () => {
  render(<Field start={[{ uri: '', url: 'uploads/1.png' }]} />);
  // addImages turns this rejection into an empty pick, hence no dialog.
  jest.mocked(pickMultipleImages).mockRejectedValueOnce(new Error('no picker'));
  await press('添加图片');
  expect(screen.queryByRole('dialog')).toBeNull();

  jest.mocked(pickMultipleImages).mockResolvedValue([picked('2'), picked('3')]);
  jest.mocked(uploadImages).mockRejectedValueOnce(new ApiError(0, 'COS 上传超时'));
  await press('添加图片');
  expect(screen.getByRole('dialog', { name: '上传失败' }).textContent).toContain('COS 上传超时');
  expect(images).not.toHaveBeenCalled();

  jest.mocked(uploadImages).mockResolvedValue(['uploads/2.png', 'uploads/3.png'].map(stored));
  await press('重试');
  // Two calls are the failed picker and the one that worked: trying again uploads the same
  // pictures without asking for them anew.
  expect(pickMultipleImages).toHaveBeenCalledTimes(2);
  // The batch arrives in a single change, after the picture that was there before.
  expect(urls.mock.calls).toEqual([[['uploads/1.png', 'uploads/2.png', 'uploads/3.png']]]);
});
