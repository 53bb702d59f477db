import { type Address, seedAddresses } from './addresses';
import { Applications } from './applications';
import { type Article, seedArticles } from './articles/articles';
import { Authors } from './authors';
import { CHAT_FILES } from './chats/chat-files';
import { Chats } from './chats/chats';
import { sendFirstMessages } from './chats/first-messages';
import type { DroneOrder } from './drone-orders';
import { LESSON_CLIPS } from './exam/courses';
import { Exams } from './exam/exams';
import { practiseBefore } from './exam/first-practice';
import { Practice } from './exam/practice';
import { COURSE_CLIPS } from './goods/course-clips';
import { type Brand, type Goods, seedBrands, seedGoods } from './goods/goods';
import { countIds, type NextId } from './ids';
import { LivenessChecks } from './liveness-checks';
import type { MallOrder } from './mall-orders/mall-order';
import { placeFirstMallOrders } from './mall-orders/place-first-orders';
import { Payments } from './payments';
import { type Account, type Role, seedPeople } from './people';
import { type Pilot, seedPilots } from './pilots';
import { placeFirstOrders } from './place-first-orders';
import { type Post, seedPosts } from './posts/posts';
import { readFirstPosts } from './posts/read-first-posts';
import { type PilotQuote, seedQuotes } from './quotes';
import { type Rankings, seedRankings } from './rankings';
import { type ServiceItem, seedServices } from './services';
import { Sessions } from './sessions';
import { seedSignatures } from './signatures';
import { SmsCodes } from './sms-codes';
import type { StorageKeys, StoredObject } from './stored-objects';
import { type Store, seedStores } from './stores';
import { Videos } from './videos';

/** Everything the local services know. It lives in memory and starts the same each time. */
export interface World {
  accounts: Account[];
  /** The account that a newcomer signs in with, for each role. */
  ready: Record<Role, Account>;
  /** Whose reviews and comments are read here. */
  authors: Authors;
  sessions: Sessions;
  smsCodes: SmsCodes;
  chats: Chats;
  /** Uploaded files by their keys. */
  objects: Map<string, StoredObject>;
  /** What uploads are signed with, by the public half. */
  storageKeys: Map<string, StorageKeys>;
  /** Keys of files that chat messages are to carry, until they have come. */
  awaitedFiles: Set<string>;
  payments: Payments;
  /** The approved pilots. */
  pilots: Map<Account, Pilot>;
  /** From those who want to become pilots. */
  applications: Applications;
  /** Everybody's price templates. */
  quotes: PilotQuote[];
  livenessChecks: LivenessChecks;
  /** Everybody's address books. */
  addresses: Address[];
  /** What can be ordered, in the order in which it is shown. */
  services: ServiceItem[];
  /** Those of the local merchants, in the order in which they are recommended. */
  stores: Store[];
  brands: Brand[];
  /** Whatever shops sell, in the order in which it is shown. */
  goods: Goods[];
  droneOrders: DroneOrder[];
  /** What people have bought from shops, the oldest first. */
  mallOrders: MallOrder[];
  /** The news, newest first. */
  articles: Article[];
  /** What people show the community, newest first, and their drafts. */
  posts: Post[];
  /** What the posts show, at the video service. */
  videos: Videos;
  /** What finished orders counted before those of this world. */
  rankings: Rankings;
  /** What has been answered in the exam trainer. */
  practice: Practice;
  exams: Exams;
  /** Whose home is to show its promotion, once. */
  promotionDue: Set<Account>;
  nextId: NextId;
  /** Sends data to the phones of a person; the push service sets it. */
  notify: (person: Account, custom: object) => void;
}

export function createWorld(accessTokenSeconds = 600): World {
  const nextId = countIds();
  const accounts = seedPeople(nextId);
  const [user, pilot] = accounts;
  const authors = new Authors(accounts, nextId);
  const pilots = seedPilots(accounts, authors);
  const stores = seedStores(nextId);
  const chats = new Chats(accounts, stores);
  sendFirstMessages(chats, accounts);
  const brands = seedBrands(nextId);
  const practice = new Practice();
  const world: World = {
    accounts,
    ready: { user, pilot },
    authors,
    sessions: new Sessions(accessTokenSeconds),
    smsCodes: new SmsCodes(),
    chats,
    objects: new Map([...seedSignatures(), ...CHAT_FILES, ...COURSE_CLIPS, ...LESSON_CLIPS]),
    storageKeys: new Map(),
    awaitedFiles: new Set(),
    payments: new Payments(user),
    pilots,
    applications: new Applications(accounts, pilots),
    quotes: seedQuotes(accounts, nextId),
    livenessChecks: new LivenessChecks(),
    addresses: seedAddresses(accounts, nextId),
    services: seedServices(nextId),
    stores,
    brands,
    goods: seedGoods(nextId, stores, brands),
    droneOrders: [],
    mallOrders: [],
    articles: seedArticles(authors, nextId),
    posts: seedPosts(accounts, authors, nextId),
    videos: new Videos(),
    rankings: seedRankings(authors),
    practice,
    exams: new Exams(practice, nextId),
    promotionDue: new Set(),
    nextId,
    notify() {},
  };
  for (const reader of [user, pilot]) readFirstPosts(world.posts, reader);
  placeFirstOrders(world);
  placeFirstMallOrders(world);
  practiseBefore(world);
  return world;
}
