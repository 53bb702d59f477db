/*
 * Shows a page with a bar and, below any children, the notice that stands in for the content.
 */
import type { ComponentProps, ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { BarPage } from '@/ui/bar-page';
import { ComingNotice } from './coming-notice';

interface ComingScreenProps {
  title?: string;
  /**
   * Taken from the notice's own props, so the two can't drift apart.
   */
  picture?: ComponentProps<typeof ComingNotice>['picture'];
  showBack?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Stands above the empty state. */
  children?: ReactNode;
}

/** What a path shows until its screen exists. */
export function ComingScreen({ title, picture, showBack, style, children }: ComingScreenProps) {
  return (
    <BarPage showBack={showBack} style={style} title={title}>
      {children}
      <ComingNotice picture={picture} />
    </BarPage>
  );
}
