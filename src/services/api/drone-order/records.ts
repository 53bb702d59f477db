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

export interface ServiceCategory {
  categoryName: string;
  list: { id: string | number; itemName: string; iconUrl: string }[];
}

export interface ServiceItemDetail {
  itemName: string;
  carouselImages?: string[];
  /** Markup or plain text. */
  content?: string;
  customSpecs?: Pick<CustomSpecSnap, 'desc' | 'unit'>[];
}

type Flag = number | boolean | string;
type ImageList = (string | { url?: string; uri?: string })[];

export interface OrderPartyInfo {
  /** Also the person's id in the chat. Empty or "0" when there is none. */
  userId?: string;
  /** The server's other spelling, for pilots. */
  userID?: string;
  nickname?: string;
  avatarUrl?: string;
  loginPhone?: string;
  /** Stars, only of pilots. */
  averageRating?: number;
}

type WorkLogEntry = Partial<Record<'value' | 'unit' | 'workload' | 'desc', string | number>>;

/** One bill of an order. */
export interface OrderStage {
  stageId: string;
  /** "pilot_submitted", "user_rejected", "user_confirmed" or "paid". */
  status?: string;
  /** Fen. */
  amount?: number;
  workLog?: string | (string | WorkLogEntry)[];
  createdAt?: string;
  /** Set once the pilot has given the bill up. */
  deletedAt?: string | null;
}

/** An order as it came: any member may be missing. Amounts are in fen, times are texts. */
export interface DroneOrderDetail {
  orderId?: string;
  status?: string;
  createdAt?: string;
  acceptAt?: string;
  itemName?: string;
  categoryName?: string;
  iconUrl?: string;
  customSpecsSnap?: CustomSpecSnap[] | string;
  amount?: number;
  phone?: string;
  provinceName?: string;
  cityName?: string;
  districtName?: string;
  address?: string;
  appointmentType?: string;
  fixedTime?: string;
  startTime?: string;
  endTime?: string;
  accompanying?: Flag;
  meal?: Flag;
  stay?: Flag;
  staySceneImages?: ImageList;
  workSceneImages?: ImageList;
  remark?: string;
  /** What the user tells the pilot, who takes the order with it. */
  verificationCode?: string;
  evaluationId?: string | number;
  /** Web page of the signed contract. */
  contractUrl?: string;
  /** The user's signature; the public record has it under the second name. */
  hirerSignature?: string;
  userSignature?: string;
  pilotSignature?: string;
  userName?: string;
  userCardNo?: string;
  pilotName?: string;
  pilotCardNo?: string;
  pilot?: OrderPartyInfo;
  user?: OrderPartyInfo;
  stage?: OrderStage[];
}
