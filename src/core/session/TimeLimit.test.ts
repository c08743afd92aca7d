import { TimeLimit } from './TimeLimit';

const minute = 60_000;

function openPage() {
  const clock = { ms: 0 };
  const events: string[] = [];
  const now = () => clock.ms;
  const limit = new TimeLimit(
    { warn: secondsLeft => events.push(`${secondsLeft} s left`), end: () => events.push('over') },
    { steadyMs: now, wallMs: now },
  );
  return {
    events,
    closeWarning: limit.restart,
    pass(ms: number) {
      clock.ms += ms;
      limit.tick();
    },
  };
}

it('warns after 14 minutes and ends a minute later, once', () => {
  const { pass, events } = openPage();
  pass(14 * minute - 1);
  expect(events).toEqual([]);
  pass(1);
  pass(30_000);
  expect(events).toEqual(['60 s left']);
  pass(30_000);
  pass(minute);
  expect(events).toEqual(['60 s left', 'over']);
});

it('gives whoever closes the warning all of the time again', () => {
  const { pass, closeWarning, events } = openPage();
  pass(14 * minute);
  closeWarning();
  pass(14 * minute - 1);
  expect(events).toEqual(['60 s left']);
  pass(1);
  expect(events).toEqual(['60 s left', '60 s left']);
});

it('counts the time for which the phone has slept', () => {
  const { pass, events } = openPage();
  pass(20 * minute);
  expect(events).toEqual(['over']);
});
