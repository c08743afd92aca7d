import { SessionTimeoutManager } from './SessionTimeoutManager';

const minute = 60;

function openSession() {
  const clocks = { steady: 0, wall: 1_800_000_000 };
  const events: string[] = [];
  const renew = jest.fn(async () => true);
  const manager = new SessionTimeoutManager(
    { warn: secondsLeft => events.push(`${secondsLeft} s left`), renew, end: () => events.push('over') },
    { steadyMs: () => clocks.steady * 1000, wallMs: () => clocks.wall * 1000 },
  );
  return {
    events,
    renew,
    touch: () => manager.recordActivity(),
    /** Lets the app run, with a tick every second. */
    async pass(seconds: number) {
      for (let count = 0; count < seconds; count += 1) {
        clocks.steady += 1;
        clocks.wall += 1;
        manager.tick();
        await Promise.resolve();
      }
    },
    /** The phone sleeps or its clock is set: what the two clocks say meanwhile. */
    jump(steady: number, wall: number) {
      clocks.steady += steady;
      clocks.wall += wall;
    },
    resume: () => manager.tick(),
  };
}

it('warns after 14 minutes without a touch and ends the session after 15', async () => {
  const { pass, events } = openSession();
  await pass(14 * minute - 1);
  expect(events).toEqual([]);
  await pass(minute);
  expect(events).toEqual(['60 s left']);
  await pass(1);
  expect(events).toEqual(['60 s left', 'over']);
});

it('starts all over with a touch, the warning included', async () => {
  const { pass, touch, events } = openSession();
  await pass(14 * minute);
  touch();
  await pass(14 * minute);
  expect(events).toEqual(['60 s left', '60 s left']);
});

it.each([
  { phone: 'has slept', steady: 0, wall: 3 * 60 * minute },
  { phone: 'was awake while its clock was set back', steady: 20 * minute, wall: -60 * minute },
])('is over for whoever touches the app again after a phone $phone', ({ steady, wall }) => {
  const { jump, touch, events } = openSession();
  jump(steady, wall);
  touch();
  expect(events).toEqual(['over']);
});

it('tells how much time is really left after a short absence', () => {
  const { jump, resume, events } = openSession();
  jump(0, 14.5 * minute);
  resume();
  expect(events).toEqual(['30 s left']);
});

describe('new tokens', () => {
  it('come every 12 minutes for those who use the app', async () => {
    const { pass, touch, renew } = openSession();
    for (let count = 0; count < 24; count += 1) {
      await pass(minute);
      touch();
    }
    expect(renew).toHaveBeenCalledTimes(2);
  });

  it('wait for whoever has been away for more than 10 minutes', async () => {
    const { pass, touch, renew } = openSession();
    await pass(13 * minute);
    expect(renew).not.toHaveBeenCalled();
    touch();
    await pass(1);
    expect(renew).toHaveBeenCalledTimes(1);
  });

  it('are asked for again half a minute after it did not work, one request at a time', async () => {
    const { pass, touch, renew } = openSession();
    let answer = (_isRenewed: boolean) => {};
    renew.mockImplementation(() => new Promise(resolve => (answer = resolve)));
    await pass(5 * minute);
    touch();
    await pass(8 * minute);
    expect(renew).toHaveBeenCalledTimes(1);

    answer(false);
    await pass(29);
    expect(renew).toHaveBeenCalledTimes(1);
    await pass(2);
    expect(renew).toHaveBeenCalledTimes(2);
  });
});
