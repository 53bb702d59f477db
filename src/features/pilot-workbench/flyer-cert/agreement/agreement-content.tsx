/*
 * Lays the agreement out as plain text elements, from the title and the parties through the
 * preamble and the chapters to the footer. The words come from the constants of the text module;
 * here each line only gets a style and, where it is a heading, a role.
 */
import { Fragment } from 'react';
import { StyleSheet, Text } from 'react-native';
import { Heading } from '@/ui/heading';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, spacing } from '@/ui/theme';
import { CHAPTERS, FOOTER, PARTIES, PREAMBLE, TITLE } from './agreement-text';

/** The contract between the platform's operator (party A) and a pilot (party B). */
export function AgreementContent() {
  // Texts and titles are their own keys, so two equal lines within a chapter would clash.
  return (
    <>
      <Heading style={styles.name} title={TITLE} />
      {PARTIES.map((party) => (
        <Text key={party} style={styles.text}>
          {party}
        </Text>
      ))}
      <Text style={styles.text}>{PREAMBLE}</Text>
      {CHAPTERS.map(({ title, lines }) => (
        <Fragment key={title}>
          <Heading style={styles.chapter} title={title} />
          {lines.map(({ kind, text }) => (
            <Text key={text} role={kind === 'heading' ? 'heading' : undefined} style={styles[kind]}>
              {text}
            </Text>
          ))}
        </Fragment>
      ))}
      {FOOTER.map((line) => (
        <Text key={line} style={styles.footer}>
          {line}
        </Text>
      ))}
    </>
  );
}

/**
 * Shared by the three kinds of chapter lines, which differ only in what they add.
 */
const text = { ...pageText.label, marginBottom: spacing.xs, lineHeight: 24 } as const;

/**
 * A line's kind picks its style by name, so a new kind needs an entry here.
 */
const styles = StyleSheet.create({
  name: { ...pageText.section, marginBottom: spacing.md, textAlign: 'center' },
  chapter: { marginTop: spacing.md, marginBottom: spacing.xs },
  heading: { ...text, marginTop: spacing.xxs, fontWeight: '600' },
  text: { ...text, textAlign: 'justify' },
  item: { ...text, paddingLeft: spacing.sm },
  footer: { ...pageText.caption, marginTop: spacing.xs, color: firstLevelTheme.textTertiary },
});
