import type { PilotQuote } from '@/services/api/pilot-quote';

type Ranges = Pick<PilotQuote, 'heightDiffMin' | 'heightDiffMax' | 'distanceMin' | 'distanceMax'>;

/** The ranges for which a template holds; empty when it has none. */
export function formatCondition({
  heightDiffMin = 0,
  heightDiffMax = 0,
  distanceMin = 0,
  distanceMax = 0,
}: Ranges): string {
  const parts = [
    (heightDiffMin > 0 || heightDiffMax > 0) && `高低落差${heightDiffMin}-${heightDiffMax}米`,
    (distanceMin > 0 || distanceMax > 0) && `运距${distanceMin}-${distanceMax}公里`,
  ];
  return parts.filter(Boolean).join('，');
}
