interface EmojiPanelProps {
  onSelectEmoji: (key: string) => void;
  onDeleteEmoji: () => void;
  onSubmitEditing: () => void;
}

export function EmojiPanel(_props: EmojiPanelProps) {
  return null;
}
