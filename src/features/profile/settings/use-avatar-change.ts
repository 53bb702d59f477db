/*
 * Takes a new profile picture from the pick through the upload to the account's record.
 * `changeAvatar` fixes the account at the start, and the later steps work for that one alone. The
 * picked file shows at once and stays after a failure, until `forgetAvatar` is called with its
 * address.
 */
import { useState } from 'react';
import { type Account, getAccount, isStillLoggedIn } from '@/core/storage';
import { useOneTimeCall } from '@/hooks/use-one-time-call';
import { showAlert } from '@/platform/alert';
import { updateAvatar } from '@/services/api/profile';
import { pickAndCropImage, uploadImages } from '@/services/uploads';
import { changeUserInfo } from '@/session';
import { isKnown } from './is-known';

export function useAvatarChange(onChanged: () => void) {
  const [pickedAvatar, setPickedAvatar] = useState<string>();
  const changeOnce = useOneTimeCall();

  async function changeAvatar() {
    const account = getAccount();
    const uri = await pickAvatar();
    // Whoever logs in meanwhile keeps their own picture.
    if (!uri || !isStillLoggedIn(account)) return;
    setPickedAvatar(uri);
    await sendAvatar(uri, account);
  }

  async function sendAvatar(uri: string, account: Account) {
    try {
      const [{ url }] = await uploadImages([{ uri }], 'cos', {
        account,
        showLoading: true,
        loadingText: '上传头像中...',
      });
      // Checked again, as someone else may have logged in during the upload.
      if (!isStillLoggedIn(account)) return;
      await changeOnce(
        () => changeUserInfo(() => updateAvatar(url, account), account),
        () => isKnown({ avatarUrl: url }, account),
      );
      onChanged();
    } catch (error) {
      console.warn('[Avatar]', String(error));
      // A retry repeats the upload with the same file and account, without a new pick.
      showAlert('头像更新失败', '请稍后重试', [
        { text: '取消', style: 'cancel' },
        { text: '重试', onPress: () => sendAvatar(uri, account) },
      ]);
    }
  }

  /** Shows the stored picture again, unless another one was picked since. */
  const forgetAvatar = (uri: string | undefined) =>
    setPickedAvatar((current) => (current === uri ? undefined : current));

  return { pickedAvatar, changeAvatar, forgetAvatar };
}

/**
 * A failed pick is reported here and then looks like a cancelled one to `changeAvatar`, which
 * stops at undefined.
 */
async function pickAvatar(): Promise<string | undefined> {
  try {
    return await pickAndCropImage({ width: 400, height: 400, circular: true, quality: 0.8 });
  } catch {
    showAlert('选择图片失败', '请稍后重试');
    return undefined;
  }
}
