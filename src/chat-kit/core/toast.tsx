import { useEffect, useEffectEvent } from 'react';
import { toast } from '@/core/toast';

interface ToastProps {
  visible: boolean;
  /** Gets `false` once the text has been shown. */
  setVisible: (visible: boolean) => void;
  text: string;
}

/** Shows a text for a moment, where all toasts of the app stand. */
export function Toast({ visible, setVisible, text }: ToastProps) {
  const show = useEffectEvent(() => toast.show(text, { duration: SHOWN_MS }));
  const end = useEffectEvent(() => setVisible(false));
  useEffect(() => {
    if (!visible) return;
    show();
    const timer = setTimeout(() => end(), SHOWN_MS);
    return () => clearTimeout(timer);
  }, [visible]);
  return null;
}

const SHOWN_MS = 1500;
