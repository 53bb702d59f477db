/*
 * Sends one analytics event for a news article that was shown or clicked, `articleId` becoming
 * `news_id`.
 */
import { AnalyticsEvent, trackEventData } from '@/services/analytics';
import type { NewsArticle } from '@/services/api/article';

export function trackNews(
  action: 'impression' | 'click',
  { articleId, title }: Pick<NewsArticle, 'articleId' | 'title'>,
): void {
  trackEventData(AnalyticsEvent.HomeNewsInteraction, { action, news_id: articleId, title });
}
