/*
 * Draws one line of the contract: an optional bold label with the text right behind it, as item or
 * as plain paragraph.
 */
import { BoldText, ContractItem, ContractText } from './contract-text';

export interface ContractLineProps {
  /** Stands at the start, in bold. */
  label?: string;
  text?: string;
  isItem?: boolean;
}

export function ContractLine({ label, text, isItem }: ContractLineProps) {
  const Piece = isItem ? ContractItem : ContractText;
  return (
    <Piece>
      {label && <BoldText>{label}</BoldText>}
      {text}
    </Piece>
  );
}
