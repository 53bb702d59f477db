/*
 * Gives each kind of quoted work the label and icon that stand for it.
 */
import Car from 'lucide-react-native/icons/car';
import Leaf from 'lucide-react-native/icons/leaf';
import Plane from 'lucide-react-native/icons/plane';
import type { IconProps } from '@/ui/icon';

export type QuoteKind = 'agri' | 'transport' | 'highAlt';

/**
 * Being a Record over QuoteKind, it won't compile until a kind added to the union has its entry
 * here.
 */
export const QUOTE_KINDS: Record<QuoteKind, { label: string; icon: IconProps['icon'] }> = {
  agri: { label: '农业植保', icon: Leaf },
  transport: { label: '吊运作业', icon: Car },
  highAlt: { label: '高空清洗', icon: Plane },
};
