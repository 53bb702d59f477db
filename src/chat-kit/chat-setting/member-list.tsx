/*
 * Shows the current group's members over the page, either to open one or to mark and confirm one.
 * The members come from the store and become rows at each render, so names, roles and arrows
 * follow its updates.
 */
import type { ReactNode } from 'react';
import { StoreName, TUIChatEngine } from '@/platform/im';
import { loadMoreMembers } from '../core/group-members';
import { listLayer } from '../core/list-panel';
import { Overlay } from '../core/overlay';
import { useStoreValue } from '../core/use-store-value';
import { type MemberRow, toMemberRow } from './member-rows';
import { PreviewList } from './preview-list';
import { RadioList } from './radio-list';

interface MemberListProps {
  memberListVisible: boolean;
  title: string;
  groupID: string;
  /** Leaves the person out. */
  filterMySelf?: boolean;
  onClose: () => void;
  /** A member with an arrow was pressed. */
  onPress?: (row: MemberRow) => void;
  /** With it one member is marked and then confirmed. */
  onConfirm?: (row: MemberRow) => void;
  /** Stands over the list. */
  children?: ReactNode;
}

/**
 * The children come after the list inside the same overlay, so a member's sheet lies above the
 * rows and goes away with them.
 */
export function MemberList({ memberListVisible, children, ...list }: MemberListProps) {
  return (
    <Overlay
      isVisible={memberListVisible}
      label={list.title}
      onClose={list.onClose}
      style={listLayer}
    >
      <Members {...list} />
      {children}
    </Overlay>
  );
}

function Members({
  title,
  groupID,
  filterMySelf = false,
  onClose,
  onPress,
  onConfirm,
}: Omit<MemberListProps, 'children' | 'memberListVisible'>) {
  // Empty until the store has a list.
  const members = useStoreValue(StoreName.GRP, 'currentGroupMemberList') ?? [];
  const group = useStoreValue(StoreName.GRP, 'currentGroup');
  const rows = members
    .filter(({ userID }) => !filterMySelf || userID !== TUIChatEngine.getMyUserID())
    .map((member) => toMemberRow(member, group));
  // Scrolling asks for more members by group ID; what arrives reaches the rows through the store.
  const list = { title, dataList: rows, onClose, loadMoreData: () => loadMoreMembers(groupID) };
  // With onConfirm given, onPress is ignored. The user ID as key keeps the mark on its member when
  // rows before it vanish.
  return onConfirm ? (
    <RadioList {...list} getKey={({ userID }) => userID} onConfirm={onConfirm} radioPos="left" />
  ) : (
    <PreviewList {...list} onPress={onPress} />
  );
}
