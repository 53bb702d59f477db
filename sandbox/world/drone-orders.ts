import { randomInt } from 'node:crypto';
import { type Address, regionNames } from './addresses';
import type { Appointment } from './appointment';
import type { Position } from './distance';
import type { OrderStage } from './order-stages';
import { moveOrder, type OrderStatus } from './order-status';
import type { Account } from './people';
import { randomToken } from './random-token';
import type { ServiceItem } from './services';

/** What the user asks for, beside the place and the service. */
export interface OrderWishes extends Appointment {
  customSpecsSnap: { desc: string; value: number; unit: string }[];
  accompanying?: number;
  meal?: number;
  stay?: number;
  remark?: string;
  /** Keys of pictures. */
  workSceneImages?: string[];
  staySceneImages?: string[];
  /** The user's offer in fen; without one the pilot's bills decide. */
  amount?: number;
}

interface OrderParts {
  user: Account;
  channel: 'default' | 'code' | 'bigadmin';
  kaId?: string;
  /** Whom the user would like to have. */
  wantedPilot?: Account;
  /** Key of a picture. */
  userSignature: string;
}

export interface OrderRequest extends OrderParts {
  site: Address;
  service: ServiceItem;
  wishes: OrderWishes;
}

export interface DroneOrder extends OrderParts {
  id: bigint;
  status: OrderStatus;
  createdAt: string;
  addressId: bigint;
  position: Position;
  serviceItemId: bigint;
  terms: OrderWishes & ReturnType<typeof namesOf>;
  /** With it a pilot takes the order. */
  verificationCode: string;
  acceptance?: Acceptance;
  stages: OrderStage[];
  /** Of the user's review of the pilot. */
  evaluationId?: bigint;
}

export interface Acceptance {
  pilot: Account;
  pilotName: string;
  pilotCardNo: string;
  /** Empty until the pilot has signed the contract. */
  pilotSignature: string;
  acceptAt: string;
  /** Names the web page of the contract. */
  contractToken: string;
}

export function newOrder(id: bigint, request: OrderRequest, createdAt: string): DroneOrder {
  const { site, service, wishes, ...parts } = request;
  return {
    ...parts,
    id,
    status: 'pending',
    createdAt,
    addressId: site.id,
    position: { lon: site.lon, lat: site.lat },
    serviceItemId: service.id,
    terms: { ...wishes, ...namesOf(request) },
    verificationCode: String(randomInt(100_000, 1_000_000)),
    stages: [],
  };
}

/** People, addresses and services change later: the order keeps what they were called. */
const namesOf = ({ user, site, service }: OrderRequest) => ({
  categoryName: service.categoryName,
  itemName: service.itemName,
  iconUrl: service.iconUrl,
  ...regionNames(site.regionId),
  address: site.address,
  phone: site.phone,
  userName: user.cardName,
  userCardNo: user.cardNo,
});

export function acceptOrder(
  order: DroneOrder,
  pilot: Account,
  pilotSignature: string,
  acceptAt: string,
): boolean {
  if (!moveOrder(order, 'accepted')) return false;
  order.acceptance = {
    pilot,
    pilotName: pilot.cardName,
    pilotCardNo: pilot.cardNo,
    pilotSignature,
    acceptAt,
    contractToken: randomToken(),
  };
  return true;
}
