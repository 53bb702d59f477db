/*
 * Offers two actions on the active role's account: showing what is stored for it, and logging it
 * out. Both report through an alert, and the logout goes through the single-run hook, whose busy
 * flag marks its button.
 */
import { router } from 'expo-router';
import { commonRoutes } from '@/core/navigation/routes';
import { DemoButtons } from '@/features/dev-tools/demo-buttons';
import { useSingleRun } from '@/hooks/use-single-run';
import { showAlert } from '@/platform/alert';
import { completeLogout, createUserInfoModel, getActiveRole, getRoleImInfo } from '@/session';
import { firstLevelTheme } from '@/ui/theme';
import { getFailureText, toJson } from './alert-texts';

export function AccountButtons() {
  const { busy, run } = useSingleRun();
  return (
    <DemoButtons
      buttons={[
        { title: '查看保存的用户信息', onPress: showStoredInfo },
        { title: '退出登录', onPress: () => run(logOut), color: firstLevelTheme.danger, busy },
      ]}
    />
  );
}

/** What this device keeps about the person, without anything that opens an account. */
function showStoredInfo() {
  const role = getActiveRole();
  const userInfo = createUserInfoModel(role).toJSON();
  const storedImInfo = getRoleImInfo(role);
  // The fields are picked by name so that the chat signature stays out of the alert; spreading the
  // stored object would show it. With nothing stored, `&&` passes the null on and the alert reads
  // `"imInfo": null`.
  const imInfo = storedImInfo && {
    userId: storedImInfo.userId,
    sdkAppId: storedImInfo.sdkAppId,
    expireTime: storedImInfo.expireTime,
    expiresAt: storedImInfo.expiresAt,
  };
  showAlert(`已保存用户信息（${role}）`, toJson({ userInfo, imInfo }));
}

async function logOut() {
  try {
    await completeLogout(getActiveRole());
    // The session has already ended here; pressing the button only leads to the login page, with
    // `replace` so that this screen isn't left beneath it.
    showAlert('退出登录成功', '已清除本地会话并登出 IM', [
      { text: '确定', onPress: () => router.replace(commonRoutes.login) },
    ]);
  } catch (error) {
    showAlert('退出登录失败', getFailureText(error));
  }
}
