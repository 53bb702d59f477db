/** The page's title stands above the list already. */
export const ConversationListEmptyHeader = () => null;
