import { logoutIM, resetIMLoginState } from '@/services/im-login';

const LONGEST_WAIT_MS = 3000;

/** Logs the chat out without letting a silent chat service hold the person up. */
export async function leaveChat(): Promise<void> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const waitedEnough = new Promise<void>((resolve) => {
    timer = setTimeout(resolve, LONGEST_WAIT_MS);
  });
  try {
    await Promise.race([logoutIM(), waitedEnough]);
  } catch (error) {
    console.warn('IM logout during completeLogout failed:', String(error));
  } finally {
    clearTimeout(timer);
    resetIMLoginState();
  }
}
