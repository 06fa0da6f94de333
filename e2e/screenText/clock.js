// Starts the clock at 14:20 in Amsterdam, on a Wednesday in June without any festivity. From then
// on, the time passes normally.
const start = Date.parse('2027-06-16T12:20:00Z');
const now = () => start + Math.floor(performance.now());

Date.now = now;
globalThis.Date = new Proxy(Date, {
  construct: (RealDate, values, target) =>
    Reflect.construct(RealDate, values.length ? values : [now()], target),
});
if (globalThis.Temporal) {
  Temporal.Now.plainDateISO = zone =>
    Temporal.Instant.fromEpochMilliseconds(now()).toZonedDateTimeISO(zone).toPlainDate();
}
