// Runs the steps of a command side by side and sums up how they went.
import { spawn } from 'node:child_process';
import { stripVTControlCharacters } from 'node:util';

const running = new Set();
const failures = [];
const total = { passed: 0, failed: 0 };

process.on('exit', () => running.forEach(stop));
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit(1));
// Who ends npm ends only npm and its shell.
const parent = process.ppid;
setInterval(() => process.ppid === parent || process.exit(1), 500).unref();

/** Starts a program that ends with this command at the latest, together with everything it started itself. */
export function start(command, env = {}, stdio = ['ignore', 'pipe', 'pipe']) {
  // A process group of its own is what lets us end its children, too.
  const child = spawn(command, { shell: true, detached: true, stdio, env: { ...process.env, ...env } });
  running.add(child);
  child.once('exit', () => stop(child));
  return child;
}

function stop(child) {
  running.delete(child);
  try {
    process.kill(-child.pid, 'SIGKILL');
  } catch {
    // All of them have ended already.
  }
}

/** Runs a command to its end. Its output is shown only if it fails. Gives true when it went well. */
export async function step(name, command, env) {
  const startedAt = Date.now();
  const child = start(command, env);
  let output = '';
  for (const stream of [child.stdout, child.stderr]) stream.setEncoding('utf8').on('data', text => (output += text));
  const code = await new Promise(resolve => child.once('close', resolve));
  return report(name, code === 0, output, Date.now() - startedAt);
}

/** A test runner's step counts with its tests, any other as one. */
export function report(name, isFine, output, durationMs = 0) {
  const passed = lastCount(output, 'passed') ?? (isFine ? 1 : 0);
  const failed = isFine ? 0 : (lastCount(output, 'failed') ?? 1);
  total.passed += passed;
  total.failed += failed;
  const seconds = `${Math.round(durationMs / 1000)} s`;
  const flaky = lastCount(output, 'flaky');
  if (isFine) {
    console.log(`✓ ${name} (${seconds}${flaky ? `, ${flaky} flaky` : ''})`);
    // What needs a second try has a fault, which somebody has to find.
    if (flaky) console.log(`\n${output.slice(output.search(/^ +1\) /m)).trimEnd()}\n`);
  } else {
    failures.push({ name, output });
    console.log(`\n✗ ${name} (${seconds})\n\n${output.trim()}\n`);
  }
  return isFine;
}

const lastCount = (output, word) => {
  const found = [...output.matchAll(new RegExp(`(\\d+) ${word}`, 'g'))].at(-1);
  return found && Number(found[1]);
};

/** How a message begins that says what is wrong: in jest, playwright, the two linters and the compiler. */
const beginnings = [/^\s*● (?!Console)/, /^\s*\d+\) /, /^\s*× /, /: error /];
const messageLines = 7;

/** The first thing that a tool has found; the end of its output if it speaks in another way. */
function firstMessage(output) {
  const lines = stripVTControlCharacters(output)
    .split('\n')
    .filter(line => line.trim());
  const at = lines.findIndex(line => beginnings.some(beginning => beginning.test(line)));
  return (at < 0 ? lines.slice(-messageLines) : lines.slice(at, at + messageLines)).join('\n');
}

/** Ends the command; the last line is one that every CI understands. */
export function finish() {
  const [first] = failures;
  if (first) console.log(`\nFailed first: ${first.name}\n\n${firstMessage(first.output)}`);
  console.log(`\n${total.passed} passed, ${total.failed} failed`);
  process.exit(failures.length > 0 ? 1 : 0);
}
