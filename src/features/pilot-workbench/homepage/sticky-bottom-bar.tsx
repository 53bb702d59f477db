export interface StickyBottomBarProps {
  /** Any of these may be empty. */
  pilotId: string;
  pilotName: string;
  /** Key, path or address. */
  pilotAvatar: string;
  phone: string;
}

export function StickyBottomBar(_props: StickyBottomBarProps) {
  return null;
}
