/*
 * Lays out the rows that gather the service, the place, the time and the working conditions. It
 * takes the whole result of useCreateOrder by its inferred type, so a field renamed in the hook
 * shows up here as a type error.
 */
import Clock from 'lucide-react-native/icons/clock';
import FileText from 'lucide-react-native/icons/file-text';
import LayoutGrid from 'lucide-react-native/icons/layout-grid';
import MapPin from 'lucide-react-native/icons/map-pin';
import { IconRow } from './icon-row';
import type { useCreateOrder } from './use-create-order';

/** What is to be done, where, when and under which conditions. */
export function ServiceRows({ order }: { order: ReturnType<typeof useCreateOrder> }) {
  // The picker's ref is read at the press and not while rendering, because it is null until the
  // page has mounted the picker. Operation data is an object, so its row tells only whether there
  // is some.
  return (
    <>
      <IconRow
        icon={LayoutGrid}
        label="请选择服务"
        onPress={order.openSelectService}
        placeholder="请选择服务类型"
        value={order.serviceDisplay}
      />
      <IconRow
        icon={MapPin}
        label="请选择作业地址"
        onPress={order.openSelectAddress}
        placeholder="请选择作业区域"
        value={order.addressDisplay}
      />
      <IconRow
        icon={Clock}
        label="请选择开始作业时间"
        onPress={() => order.timePicker.current?.open()}
        placeholder="请选择作业开始时间"
        value={order.timeText}
      />
      <IconRow
        icon={FileText}
        label="作业相关"
        onPress={order.openOperationRelated}
        placeholder="请完善作业相关信息"
        value={order.operationData ? '已填写' : ''}
      />
    </>
  );
}
