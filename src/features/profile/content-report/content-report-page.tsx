/*
 * Draws the form for reporting a person, on top of the shared picture form. All state and the
 * sending sit in useContentReport. Each control hands back only its own part through change, and
 * the new form comes down again as props. The limits come from the API module, so the hint, the
 * counters and the inputs agree.
 */
import { Text } from 'react-native';
import { FormCard } from '@/features/profile/picture-form/form-card';
import { PictureForm } from '@/features/profile/picture-form/picture-form';
import { MAX_REPORT_DESCRIPTION_LENGTH, MAX_REPORT_IMAGES } from '@/services/api/content-report';
import { TextField } from '@/ui/form/text-field';
import { pageText } from '@/ui/text-styles';
import { TypeChips } from './type-chips';
import { useContentReport } from './use-content-report';

export function ContentReportPage() {
  // The name's card is drawn only for a non-empty reportedName, so without a nickname and an id
  // the page starts with the report types.
  const { reportedName, form, change, ready, submitting, submit } = useContentReport();
  return (
    <PictureForm
      maxPictures={MAX_REPORT_IMAGES}
      onPicturesChange={(pictures) => change({ pictures })}
      onSubmit={submit}
      pictures={form.pictures}
      picturesHint={`最多上传 ${MAX_REPORT_IMAGES} 张，方便更快核实`}
      picturesTitle="证据图片（选填）"
      ready={ready}
      submitTitle="提交举报"
      submitting={submitting}
      title="举报"
    >
      {reportedName !== '' && (
        <FormCard title="被举报用户">
          <Text numberOfLines={1} style={pageText.body}>
            {reportedName}
          </Text>
        </FormCard>
      )}
      <FormCard title="举报类型">
        <TypeChips chosen={form.reportType} onChoose={(reportType) => change({ reportType })} />
      </FormCard>
      <FormCard
        count={{ used: form.description.length, max: MAX_REPORT_DESCRIPTION_LENGTH }}
        title="举报描述"
      >
        <TextField
          label="举报描述"
          maxLength={MAX_REPORT_DESCRIPTION_LENGTH}
          multiline
          onChangeText={(description) => change({ description })}
          placeholder="请详细描述问题，便于我们尽快核实处理"
          value={form.description}
        />
      </FormCard>
    </PictureForm>
  );
}
