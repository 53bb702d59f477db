import { useCountdown } from '@/features/mall-orders/use-countdown';

/** The time left to pay, to stand in a text. It alone is drawn anew each second. */
export const CountdownText = ({ deadline }: { deadline: string }) => useCountdown(deadline);
