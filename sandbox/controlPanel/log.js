const list = document.getElementById('log');
const events = document.getElementById('events');
/**
 * Rows of the log, by the sequence number of their entry. A request's row is updated when the
 * response arrives.
 */
const rows = new Map();
const rowsKept = 300;

function draw(entry) {
  const { at, service, operation, event, name, status, error, note } = entry;
  const row = rows.get(entry.seq) ?? document.createElement('li');
  // The log hides rows with the class "report" by default. It always shows emails, because they
  // contain codes and links that the guest needs.
  row.className = service || event === 'mail' ? '' : 'report';
  const [what, outcome] = service
    ? [operation, error ?? note ?? status ?? '…']
    : event === 'mail'
      ? [`E-mail to ${entry.to}`, entry.code ?? 'open']
      : [name ?? event, event];
  const cells = [
    ['time', new Date(at).toLocaleTimeString('nl')],
    ['b', what],
    [entry.link ? 'a' : 'span', outcome],
  ];
  const summary = document.createElement('summary');
  for (const [tag, text] of cells) {
    const cell = document.createElement(tag);
    cell.textContent = text;
    summary.append(cell);
  }
  summary.lastChild.className = error || note || status >= 400 ? 'outcome bad' : 'outcome';
  if (entry.link) Object.assign(summary.lastChild, { href: entry.link, target: '_blank' });
  const details = document.createElement('details');
  const { seq, ...rest } = entry;
  const all = document.createElement('pre');
  all.textContent = JSON.stringify(rest, null, 1);
  details.append(summary, all);
  details.open = row.firstChild?.open ?? false;
  row.replaceChildren(details);
  if (!rows.has(seq)) list.prepend(row);
  rows.set(seq, row);
}

export function followLog() {
  let since = 0;
  events.addEventListener('change', () => list.classList.toggle('withReports', events.checked));

  const read = async () => {
    const entries = await fetch(`/sandbox/log?since=${since}`).then(answer => answer.json());
    for (const entry of entries) draw(entry);
    // Starts the next update at the first request without a response, because its row will change.
    const waiting = entries.find(({ service, status }) => service && status === undefined);
    since = waiting ? waiting.seq - 1 : (entries.at(-1)?.seq ?? since);
    for (const seq of [...rows.keys()].slice(0, -rowsKept)) {
      rows.get(seq).remove();
      rows.delete(seq);
    }
  };
  setInterval(() => read().catch(() => {}), 1000);
}
