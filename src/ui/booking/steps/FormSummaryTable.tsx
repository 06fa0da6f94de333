import { useText } from '@/i18n/texts';
import { Table, type TableItem } from '../../content/Table';
import { StepBody } from './StepBody';

/** Shows everything that the guest has entered, before the form is sent. */
export function FormSummaryTable({ items }: { items: TableItem[] }) {
  const text = useText();
  return (
    <StepBody title={text('app.forms.step.summary.title')}>
      <Table flexlessLabel items={items} style={{ marginTop: 0 }} />
    </StepBody>
  );
}
