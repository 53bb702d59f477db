/*
 * Lays out the whole contract on one card: title, both parties, preamble, numbered sections and
 * the signatures. The parties are worked out once per render from the props and the session's
 * user, and the same list feeds both the names at the top and the signature lines at the end, so
 * the two can't disagree. The wording comes from the clause list, into which the order's service
 * and address are filled.
 */
import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getCurrentUserInfo } from '@/session';
import { Heading } from '@/ui/heading';
import { pageText } from '@/ui/text-styles';
import { lightTheme, palette, radii, spacing } from '@/ui/theme';
import { CONTRACT_SECTIONS, PREAMBLE } from './contract-clauses';
import { ContractLine } from './contract-line';
import { BLANK, type ContractSides, getContractParties } from './contract-parties';
import { SectionTitle } from './contract-text';
import { SignatureLines } from './signature-lines';

interface ContractContentProps extends ContractSides {
  serviceName?: string;
  address?: string;
}

/** The contract between a user (party A) and a pilot (party B), with what is known of them. */
export function ContractContent({ serviceName, address, ...sides }: ContractContentProps) {
  // The function itself is passed, so React calls it on the first render only. A change of the
  // session's user shows once the component is mounted anew.
  const [own] = useState(getCurrentUserInfo);
  const parties = getContractParties(sides, own);
  // A clause may name one of these keys in its "value". What is found is put behind the clause's
  // text; with a missing or empty address, a clause that names "address" ends in BLANK. A new kind
  // of value needs its key here.
  const values = { serviceName, address };
  return (
    <View style={styles.card}>
      <Heading style={styles.title} title="用户与飞手服务合同" />
      {parties.map(({ title, meaning, name, cardNo }) => (
        <View key={title} style={styles.party}>
          <ContractLine label={`${title}：`} text={`（${meaning}，以下简称“${title}”）`} />
          <ContractLine text={`姓名：${name}`} />
          <ContractLine text={`身份证号：${cardNo}`} />
        </View>
      ))}
      <ContractLine text={PREAMBLE} />
      {CONTRACT_SECTIONS.map(({ title, clauses }) => (
        <Fragment key={title}>
          <SectionTitle>{title}</SectionTitle>
          {clauses.map(({ text, value, ...clause }) => (
            <ContractLine
              {...clause}
              key={clause.label ?? text}
              text={value ? text + (values[value] || BLANK) : text}
            />
          ))}
        </Fragment>
      ))}
      <SignatureLines parties={parties} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: spacing.md, borderRadius: radii.md, backgroundColor: palette.white },
  title: {
    ...pageText.section,
    marginBottom: spacing.md,
    paddingBottom: spacing.md,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: lightTheme.border,
    textAlign: 'center',
  },
  party: { marginBottom: spacing.sm },
});
