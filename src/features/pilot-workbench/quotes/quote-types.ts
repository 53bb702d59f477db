interface QuoteType {
  quoteType: number;
  label: string;
  analyticsWord: string;
  /** What the price depends on besides the quantity: a kind of crop or material, or else ranges. */
  cropLabel?: string;
}

export const LIFTING: QuoteType = {
  quoteType: 2,
  label: '吊运',
  analyticsWord: 'lifting_operation',
};

export const QUOTE_TYPES: QuoteType[] = [
  {
    quoteType: 1,
    label: '农业植保',
    analyticsWord: 'agricultural_spraying',
    cropLabel: '适用作物',
  },
  LIFTING,
  {
    quoteType: 3,
    label: '高空清洗',
    analyticsWord: 'high_altitude_cleaning',
    cropLabel: '适用清洗材质',
  },
];

export const findQuoteType = (quoteType: number) =>
  QUOTE_TYPES.find((type) => type.quoteType === quoteType);

/** What analytics call the kind of work. */
export const quoteTypeLabel = (quoteType: number) =>
  (findQuoteType(quoteType) ?? LIFTING).analyticsWord;
