import { useText } from '@/i18n/texts';
import { Table, type TableItem } from '../../content/Table';
import { StepBody } from './StepBody';

/** All that was filled in, before it is sent. */
export function FormSummaryTable({ items }: { items: TableItem[] }) {
  const text = useText();
  return (
    <StepBody title={text('app.forms.step.summary.title')}>
      <Table flexlessLabel items={items} style={{ marginTop: 0 }} />
    </StepBody>
  );
}
