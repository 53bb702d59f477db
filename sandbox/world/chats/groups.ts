/*
 * Describes what a group is and lists the ones to begin with. What is the same for everybody
 * stands in `ChatGroup`, while role and name card belong to one person's `Membership`, which is
 * kept in that member's seat. The list names members by nickname, and `sendFirstMessages` turns
 * these into ids before it hands each group to `Chats`.
 */
import type { GroupProfile } from '@/platform/im/relay-protocol';
import type { Nickname } from '../people';
import { VILLAGERS } from './villagers';

/** Its `avatar` is the key of a picture below the images address. */
export interface ChatGroup extends Omit<GroupProfile, 'groupID' | 'memberCount' | 'selfInfo'> {
  /**
   * Has to be unique: the room is kept under it, as `GROUPgangji-rice` for `gangji-rice`, and a
   * second group with the same id would replace the first one's room.
   */
  id: string;
}

/**
 * An empty `nameCard` means none, and the member then appears under the nickname.
 */
export type Membership = GroupProfile['selfInfo'];

/**
 * Has no `avatar`, because the picture's key is made from the id: `groups/gangji-rice.svg`.
 */
interface FirstGroup extends Omit<ChatGroup, 'avatar'> {
  /**
   * A name that belongs to no account, official or villager stops the start with an error. Without
   * a third entry the name card becomes empty.
   */
  members: [name: Nickname, role: Membership['role'], nameCard?: string][];
  /** Ids of members who never sign in here. */
  others?: string[];
}

/** Those that exist when the services start. */
export const FIRST_GROUPS: FirstGroup[] = [
  {
    id: 'gangji-rice',
    name: '岗集水稻飞防',
    type: 'Work',
    notification: '六点在晒谷场集合，先打东边。水车停在东门，药剂按配比表，现配现用。',
    joinOption: 'closed',
    inviteOption: 'open',
    members: [
      ['禾丰农场老许', 'owner', '老许（地头联系人）'],
      ['飞手陈默', 'member', '陈默 · 东边'],
      ['巢湖飞防月娥', 'member', '月娥 · 西边'],
      ['云帆植保队', 'member'],
    ],
  },
  {
    id: 'tea-hill-lifting',
    name: '茶山吊运队',
    type: 'Work',
    notification: '材料从初制厂起吊，山腰凉亭接货。雾没散不飞。',
    joinOption: 'closed',
    inviteOption: 'open',
    members: [
      ['宁姐的茶山', 'owner'],
      ['飞手陈默', 'member'],
      ['舒城吊运汪哥', 'member', '汪哥 · 起吊点'],
      ['山地吊运阿力', 'member', '阿力 · 山腰接货'],
    ],
  },
  {
    id: 'hefei-pilots',
    name: '合肥飞防互助群',
    type: '公开群',
    notification: '找人、借电池、报风况都可以在这里说。不发广告，飞之前先看禁飞地图。',
    joinOption: 'approval',
    inviteOption: 'open',
    members: [
      ['云帆植保队', 'owner', '云帆 · 长丰'],
      ['飞手陈默', 'admin', '陈默 · 肥西'],
      ['巢湖飞防月娥', 'admin', '月娥 · 巢湖'],
      ['舒城吊运汪哥', 'member', '汪哥 · 舒城'],
      ['山地吊运阿力', 'member'],
      ['晓燕航拍测绘', 'member'],
      ['何师傅高空清洗', 'member'],
      ['小蒋外墙清洗', 'member'],
      ['大圩航拍小谢', 'member'],
      ['青禾合作社小孟', 'member'],
      ['郭梅的稻虾田', 'member'],
      ['禾丰农场老许', 'member', '老许 · 种地的'],
    ],
  },
  {
    id: 'weekly-meeting',
    name: '每周飞防碰头会',
    type: 'Meeting',
    notification: '每周碰头一次，晚上七点半开始，半小时结束。',
    joinOption: 'open',
    inviteOption: 'approval',
    members: [
      ['飞手陈默', 'owner'],
      ['禾丰农场老许', 'admin'],
      ['晓燕航拍测绘', 'member'],
      ['青禾合作社小孟', 'member'],
    ],
  },
  {
    id: 'hefei-growers',
    name: '合肥种植户交流群',
    type: '公开群',
    notification: '聊种地、问病虫害、约飞防。农技站的讲课通知也发在这里。',
    joinOption: 'approval',
    inviteOption: 'open',
    members: [
      ['青禾合作社小孟', 'owner', '小孟 · 青禾合作社'],
      ['郭梅的稻虾田', 'admin', '郭梅 · 庐江'],
      ['禾丰农场老许', 'admin', '老许 · 岗集'],
      ['飞手陈默', 'member', '陈默 · 飞防'],
      ['周岚果园', 'member'],
      ['云帆植保队', 'member'],
      ['巢湖飞防月娥', 'member'],
      ['宁姐的茶山', 'member'],
    ],
    others: [...VILLAGERS.keys()],
  },
];
