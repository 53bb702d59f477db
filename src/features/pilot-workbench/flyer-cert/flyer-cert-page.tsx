/*
 * Holds the application form's state and shows one of three views: the result of an application, a
 * loading sign or the form. `useCertification` decides which, and hands each record it fetches to
 * `change`, so that the form is filled from it. Form and quote count go to `useCertSubmit`, which
 * calls `showSent` after sending, so that a sent form leads straight to the result.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { DOUBLE_PRESS_MS, useNavigationGuard } from '@/core/navigation/use-navigation-guard';
import { PageLoading } from '@/ui/loading';
import { BarPage } from '@/ui/page-frame/bar-page';
import { firstLevelTheme } from '@/ui/theme';
import { CertForm } from './cert-form';
import { type CertFormState, EMPTY_FORM, toFormChanges } from './cert-form-state';
import { CertResult } from './cert-result';
import { useCertSubmit } from './use-cert-submit';
import { useCertification } from './use-certification';
import { useQuoteCount } from './use-quote-count';

/** Where a pilot applies to be certified, and sees how the application stands. */
export function FlyerCertPage() {
  const [form, setForm] = useState(EMPTY_FORM);
  // Merges into the current state through an updater, so that a late record and an edit don't undo
  // each other's fields.
  const change = (changes: Partial<CertFormState>) =>
    setForm((current) => ({ ...current, ...changes }));
  const certification = useCertification((record) => change(toFormChanges(record)));
  const { status, checking, showSent } = certification;
  const quoteCount = useQuoteCount();
  const { submitting, submit } = useCertSubmit({ form, quoteCount, onSent: showSent });
  // Both views have their button in the same place: a double press would send the refused form again.
  const once = useNavigationGuard(DOUBLE_PRESS_MS);
  // Checks start only outside the form, so this is true, for instance, where `applyAgain` opens
  // the form while one still runs. The form waits, as the answer will be written into it.
  const waiting = status === 'form' && checking;

  return (
    <BarPage style={waiting && styles.waiting} title="飞手认证">
      {status !== 'form' ? (
        <CertResult
          application={certification.application}
          error={certification.error}
          onReAuth={() => once(certification.applyAgain)}
          onRetry={certification.checkAgain}
          status={status}
        />
      ) : checking ? (
        <PageLoading loadingText="" variant="white" />
      ) : (
        <CertForm
          form={form}
          onChange={change}
          onSubmit={() => once(submit)}
          quoteCount={quoteCount}
          submitting={submitting}
        />
      )}
    </BarPage>
  );
}

const styles = StyleSheet.create({
  waiting: { backgroundColor: firstLevelTheme.chrome },
});
