import { useNavigation } from 'expo-router';
import { openPage } from '@/core/navigation/open-page';
import { PROFILE_ROUTES } from '@/core/navigation/screen-routes';
import { showAlert } from '@/platform/alert';
import { refreshUserInfo, userModel } from '@/session';

/** Tells whether the person may go on with what needs a verified name, and else asks for that first. */
export function useRealNameCheck(purpose: '下单' | '抢单') {
  const navigation = useNavigation();

  return async function checkRealName(): Promise<boolean> {
    if (userModel.realPerson) return true;
    // Who was sent to the verification before may be back from it.
    await refreshUserInfo().catch(() => undefined);
    // Whoever has left the page meanwhile no longer wants to go on.
    if (!navigation.isFocused()) return false;
    if (userModel.realPerson) return true;
    showAlert('提示', `请先完成实名认证后再${purpose}`, [
      { text: '取消', style: 'cancel' },
      { text: '去认证', onPress: () => openPage(PROFILE_ROUTES.realNameAuth.path) },
    ]);
    return false;
  };
}
