/*
 * Sends a form on a stack of routes and checks which pages are left afterwards. `getPages` also
 * finds covered pages, so a name goes missing only when its page has closed. Where something must
 * happen before the answer, the call to `send` is held open and finished by hand.
 */
import { act, screen } from '@testing-library/react';
import { router, Stack } from 'expo-router';
import { Text } from 'react-native';
import { holdNextCall } from '@/test/hold-next-call';
import { openRoutes } from '@/test/open-routes';
import { pressText } from '@/test/press';
import { useSubmission } from './use-submission';

const send = jest.fn<Promise<boolean>, []>();

function Form() {
  const { submitting, submit } = useSubmission(send);
  return (
    <>
      <Text>表单</Text>
      <Text onPress={submit}>{submitting ? '提交中' : '提交'}</Text>
    </>
  );
}

/** Pages below the one in front stay. */
const getPages = () => ['打开者', '表单', '通知'].filter((name) => screen.queryByText(name));

function openAt(path: string) {
  openRoutes(path, {
    './_layout.tsx': Stack,
    './index.tsx': () => null,
    './opener.tsx': () => <Text>打开者</Text>,
    './form.tsx': Form,
    './notice.tsx': () => <Text>通知</Text>,
  });
}

async function openForm() {
  openAt('/');
  await act(async () => router.push('/opener'));
  await act(async () => router.push('/form'));
}

// Clears the counted calls as well as the answers set by an earlier test.
beforeEach(() => send.mockReset());

test('a form that arrived is not sent again while the browser steps back', async () => {
  // Does nothing when called, so the form stays and can be pressed again, as while a page closes.
  const go = jest.spyOn(window.history, 'go').mockReturnValue();
  openAt('/form');
  // As after a reload.
  window.history.replaceState({ place: 1 }, '');
  send.mockResolvedValue(true);
  await pressText('提交');
  // The first run has ended, so `useSingleRun` would let this press through. `arrived` is what
  // stops it.
  await pressText('提交');
  expect(go).toHaveBeenCalledTimes(1);
  expect(send).toHaveBeenCalledTimes(1);
  window.history.replaceState(null, '');
});

test('a form that failed can be sent again, and closes once it has arrived', async () => {
  await openForm();
  send.mockResolvedValueOnce(false);
  await pressText('提交');
  expect(getPages()).toEqual(['打开者', '表单']);

  const finish = holdNextCall(send);
  await pressText('提交');
  // Ignored because a run is under way: the two calls are the failed one and the held one.
  await pressText('提交中');
  await act(async () => finish(true));
  expect(send).toHaveBeenCalledTimes(2);
  expect(getPages()).toEqual(['打开者']);
});

test('an answer that comes after the form was left takes no other page away', async () => {
  await openForm();
  const finish = holdNextCall(send);
  await pressText('提交');
  await act(async () => router.back());
  expect(getPages()).toEqual(['打开者']);
  // The form no longer has the focus, so `goBack` isn't called. Otherwise the opener would go too.
  await act(async () => finish(true));
  expect(getPages()).toEqual(['打开者']);
});

test('a form that arrived beneath another page closes when that one does', async () => {
  await openForm();
  const finish = holdNextCall(send);
  await pressText('提交');
  await act(async () => router.push('/notice'));
  await act(async () => finish(true));
  expect(getPages()).toEqual(['打开者', '表单', '通知']);
  // One step back closes two pages: the form gets the focus again, and `useOnReturn` closes it.
  await act(async () => router.back());
  expect(getPages()).toEqual(['打开者']);
});
