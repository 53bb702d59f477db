/*
 * Draws one tab's icon as a picture from a fixed table, picked by tab and then by focus. The tint
 * follows the same flag, with the same two theme colours that the bar's options name for its
 * labels.
 */
import type { AppTab } from '@/core/navigation/app-tabs';
import { tabBarImages } from '@/ui/images/tab-bar';
import { Picture } from '@/ui/picture';
import { lightTheme } from '@/ui/theme';

/**
 * Indexed directly by the tab, without a fallback, so a new tab needs an entry with both pictures
 * here.
 */
const PICTURES = {
  home: { active: tabBarImages.tabHomeActive, inactive: tabBarImages.tabHomeInactive },
  circle: { active: tabBarImages.tabCircleActive, inactive: tabBarImages.tabCircleInactive },
  mall: { active: tabBarImages.tabMallActive, inactive: tabBarImages.tabMallInactive },
  message: { active: tabBarImages.tabMessageActive, inactive: tabBarImages.tabMessageInactive },
  profile: { active: tabBarImages.tabProfileActive, inactive: tabBarImages.tabProfileInactive },
};

interface ImageTabBarIconProps {
  focused: boolean;
  tab: AppTab;
  size?: number;
}

export function ImageTabBarIcon({ focused, tab, size = 24 }: ImageTabBarIconProps) {
  return (
    <Picture
      contentFit="contain"
      source={PICTURES[tab][focused ? 'active' : 'inactive']}
      style={{ width: size, height: size }}
      tintColor={focused ? lightTheme.text : lightTheme.textTertiary}
    />
  );
}
