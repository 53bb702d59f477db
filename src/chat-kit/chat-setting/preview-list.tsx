/*
 * Lists members in a panel under a header with a title, and passes requests for further rows on to
 * the parent.
 */
import { RowArrow } from '@/ui/form/row-arrow';
import { ListPanel } from '../core/list-panel';
import { ListRow } from '../core/list-row';
import { PanelHeader } from '../core/panel-header';
import type { MemberRow } from './member-rows';

interface PreviewListProps {
  title: string;
  dataList: MemberRow[];
  /**
   * Called only for rows with `arrowNext`; the others get no press handler at all.
   */
  onPress?: (row: MemberRow) => void;
  onClose: () => void;
  loadMoreData: () => void;
}

/**
 * `userID` is the key of a row, so it has to be unique within `dataList`.
 */
export const PreviewList = ({
  title,
  dataList,
  onPress,
  onClose,
  loadMoreData,
}: PreviewListProps) => (
  <ListPanel
    dataList={dataList}
    getKey={({ userID }) => userID}
    header={<PanelHeader onClose={onClose} title={title} />}
    loadMoreData={loadMoreData}
    renderItem={(row) => (
      <ListRow
        after={row.arrowNext && <RowArrow />}
        icon={row.icon}
        mark={row.mark}
        onPress={row.arrowNext ? () => onPress?.(row) : undefined}
        text={row.text}
      />
    )}
  />
);
