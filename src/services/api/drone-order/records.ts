import {
  asSent,
  isFields,
  listOf,
  optional,
  partial,
  recordOf,
  toNumber,
  toNumberOrText,
  toText,
} from '../fields';
import { pageOf } from '../paging';
import { readShown } from '../read-shown';

/** One chosen quantity of a service. */
export interface CustomSpecSnap {
  desc: string;
  value: number;
  unit: string;
}

/** What the create call takes. Members that may be missing are left out when there is no value. */
export interface CreateOrderParams {
  addressId: string;
  serviceItemId: string;
  /** For key accounts, after a scanned ordering code, or neither. */
  channel: 'bigadmin' | 'code' | 'default' | '';
  kaId?: string;
  /** Object key of the picture. */
  userSignature: string;
  appointmentType: 'fixed' | 'interval' | '';
  /** The day with a time, for a fixed appointment; the two days of an interval. Else empty. */
  fixedTime: string;
  startTime: string;
  endTime: string;
  pilotId?: string;
  customSpecsSnap: CustomSpecSnap[];
  /** 1 for yes, 0 for no. */
  accompanying?: 0 | 1;
  meal?: 0 | 1;
  stay?: 0 | 1;
  remark?: string;
  /** Object keys of pictures. */
  workSceneImages?: string[];
  staySceneImages?: string[];
  /** The user's own offer: a whole number of fen, as text. */
  amount?: string;
}

const toServiceCategory = recordOf({
  categoryName: toText,
  list: listOf(recordOf({ id: toNumberOrText, itemName: toText, iconUrl: toText })),
});

export type ServiceCategory = ReturnType<typeof toServiceCategory>;

export const toServiceCatalogue = recordOf({ list: listOf(toServiceCategory) });

const toServiceItemDetail = recordOf({
  itemName: toText,
  ...partial({
    carouselImages: listOf(toText),
    /** Markup or plain text. */
    content: toText,
    customSpecs: listOf(recordOf({ desc: toText, unit: toText })),
  }),
});

export type ServiceItemDetail = ReturnType<typeof toServiceItemDetail>;

export const toServiceItemAnswer = recordOf({ item: optional(toServiceItemDetail) });

const toOrderParty = recordOf(
  partial({
    /** Also the person's id in the chat. Empty or "0" when there is none. */
    userId: toText,
    /** The server's other spelling, for pilots. */
    userID: toText,
    nickname: toText,
    avatarUrl: toText,
    loginPhone: toText,
    /** Stars, only of pilots. */
    averageRating: toNumber,
  }),
);

export type OrderPartyInfo = ReturnType<typeof toOrderParty>;

const toWorkLogEntry = recordOf(
  partial({ value: toNumberOrText, unit: toText, workload: toNumberOrText, desc: toText }),
);

/** One bill of an order. */
const toOrderStage = recordOf({
  stageId: toText,
  ...partial({
    /** "pilot_submitted", "user_rejected", "user_confirmed" or "paid". */
    status: toText,
    /** Fen. */
    amount: toNumber,
    /** A text, or a list whose first entry counts. */
    workLog: (log) =>
      Array.isArray(log)
        ? log.map((entry) => (isFields(entry) ? toWorkLogEntry(entry) : toText(entry)))
        : toText(log),
    createdAt: toText,
    /** Set once the pilot has given the bill up. */
    deletedAt: toText,
  }),
});

export type OrderStage = ReturnType<typeof toOrderStage>;

/** Any member may be missing. Amounts are in fen, times are texts. */
const toDroneOrderDetail = recordOf(
  partial({
    orderId: toText,
    status: toText,
    createdAt: toText,
    acceptAt: toText,
    itemName: toText,
    categoryName: toText,
    iconUrl: toText,
    /** A list of `CustomSpecSnap`, or one text. */
    customSpecsSnap: asSent,
    amount: toNumber,
    phone: toText,
    provinceName: toText,
    cityName: toText,
    districtName: toText,
    address: toText,
    appointmentType: toText,
    fixedTime: toText,
    startTime: toText,
    endTime: toText,
    /** This and the next two are flags: 1 and 0, or true and false. */
    accompanying: asSent,
    meal: asSent,
    stay: asSent,
    /** Object keys or addresses, or records with one. */
    staySceneImages: asSent,
    workSceneImages: asSent,
    remark: toText,
    /** What the user tells the pilot, who takes the order with it. */
    verificationCode: toText,
    evaluationId: toText,
    /** Web page of the signed contract. */
    contractUrl: toText,
    /** The user's signature; the public record has it under the second name. */
    hirerSignature: toText,
    userSignature: toText,
    pilotSignature: toText,
    userName: toText,
    userCardNo: toText,
    pilotName: toText,
    pilotCardNo: toText,
    pilot: toOrderParty,
    user: toOrderParty,
    stage: listOf(toOrderStage),
  }),
);

export type DroneOrderDetail = ReturnType<typeof toDroneOrderDetail>;

/** The detail endpoints of all roles answer with the same record. */
export function readOrderDetail(answer: unknown): DroneOrderDetail {
  return readShown(answer, toDroneOrderDetail, '加载订单失败');
}

/** One row of either role's order list. */
const toOrderListItem = recordOf({
  orderId: toText,
  ...partial({
    status: toText,
    /** What the viewer can do now: action keys, joined by separators. */
    actionType: toText,
    iconUrl: toText,
    itemName: toText,
    /** A list of `CustomSpecSnap`, or one text. */
    customSpecsSnap: asSent,
    /** Fen. */
    amount: toNumber,
  }),
});

export type OrderListItem = ReturnType<typeof toOrderListItem>;

export const toOrderListPage = pageOf(toOrderListItem);
