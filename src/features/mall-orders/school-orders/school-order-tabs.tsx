/*
 * Renders the shared horizontal tabs with a fixed set for course orders, while the active key and
 * its changes stay with the parent.
 */
import { HorizontalOrderTabs } from '@/ui/order-page/horizontal-order-tabs';
import { SCHOOL_STATUS_LABEL, type SchoolOrderTabKey } from './school-order';

interface SchoolOrderTabsProps {
  activeKey: SchoolOrderTabKey;
  onChange: (key: SchoolOrderTabKey) => void;
}

export const SchoolOrderTabs = (props: SchoolOrderTabsProps) => (
  <HorizontalOrderTabs {...props} tabs={TABS} />
);

/**
 * The labels come from the status table, so tab and status share their wording. The const
 * assertion keeps each key literal.
 */
const TABS = [
  { key: 'all', label: '全部' },
  { key: 'pending_payment', label: SCHOOL_STATUS_LABEL.pending_payment },
  { key: 'pending_verification', label: SCHOOL_STATUS_LABEL.pending_verification },
  { key: 'verified', label: SCHOOL_STATUS_LABEL.verified },
] as const;
