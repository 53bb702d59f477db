import { useEffect, useEffectEvent, useState } from 'react';
import { useInFront } from '@/hooks/use-in-front';
import { AnalyticsEvent, trackEventData } from '@/services/analytics';
import { AnnouncementText } from './announcement-text';
import { DarkGradientModal } from './dark-gradient-modal';
import { NoticeBar } from './notice-bar';
import type { AnnouncementItem } from './use-announcements';

const TURN_MS = 5000;

/** A line that shows one announcement after the other, and opens the one that is pressed. */
export function AnnouncementNotice({ items }: { items: AnnouncementItem[] }) {
  const [turn, setTurn] = useState({ items, index: 0 });
  // Kept while the dialog fades out.
  const [opened, setOpened] = useState<AnnouncementItem>();
  const [isOpen, setOpen] = useState(false);
  // A new list begins with its first one.
  const index = turn.items === items ? turn.index : 0;
  const shown = items[index];
  const message = shown.tagName.trim() || shown.content.trim();

  const showNext = useEffectEvent(() => setTurn({ items, index: (index + 1) % items.length }));
  const { length } = items;
  // Each turn counts as seen, and behind another page nobody sees it.
  const turning = useInFront() && !isOpen;
  useEffect(() => {
    if (length < 2 || !turning) return;
    const timer = setInterval(() => showNext(), TURN_MS);
    return () => clearInterval(timer);
  }, [length, turning]);

  useEffect(() => track('impression', items[index]), [items, index]);

  function open() {
    track('click', shown);
    setOpened(shown);
    setOpen(true);
  }

  const close = () => setOpen(false);

  return (
    <>
      {message !== '' && <NoticeBar message={message} onPress={open} />}
      <DarkGradientModal label="公告" onClose={close} visible={isOpen}>
        {opened && <AnnouncementText item={opened} onClose={close} />}
      </DarkGradientModal>
    </>
  );
}

function track(action: 'impression' | 'click', { tagId, tagName }: AnnouncementItem) {
  trackEventData(AnalyticsEvent.HomeNoticeInteraction, {
    action,
    notice_id: tagId,
    title: tagName,
  });
}
