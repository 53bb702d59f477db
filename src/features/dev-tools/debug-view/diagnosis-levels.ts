/*
 * Gives each diagnosis level its mark, colour and wording, looked up by a diagnostic's summary and
 * its items' levels.
 */
import { lightTheme } from '@/ui/theme';

export const DIAGNOSIS_LEVELS = {
  ok: { mark: '✓', color: '#07C160', summary: '格式检查通过', alertTitle: '诊断通过' },
  warn: { mark: '!', color: lightTheme.warning, summary: '有警告项', alertTitle: '诊断有警告' },
  error: { mark: '✗', color: lightTheme.danger, summary: '存在异常项', alertTitle: '诊断异常' },
} as const;
