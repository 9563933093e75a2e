import { spawn } from 'node:child_process';
import { createServer } from 'node:net';
import { setTimeout as sleep } from 'node:timers/promises';

const running = new Set();
let isStopping = false;

/** Whether somebody has asked for the end of all that runs. */
export const hasBeenStopped = () => isStopping;

/** Starts a program that ends with this one, together with all that it started itself. */
export function start(name, command, args, { env = {}, onOutput, showErrors, ...options } = {}) {
  const child = spawn(command, args, {
    ...options,
    env: { ...process.env, ...env },
    stdio: ['ignore', 'pipe', 'pipe'],
    detached: true,
  });
  const entry = { name, child, log: '' };
  if (showErrors) child.stderr.pipe(process.stderr);
  for (const stream of [child.stdout, child.stderr]) {
    stream.setEncoding('utf8');
    stream.on('data', (text) => {
      entry.log = (entry.log + text).slice(-20_000);
      onOutput?.(text);
    });
  }
  entry.ended = new Promise((resolve) => {
    child.on('error', (error) => {
      entry.log += String(error);
      resolve(1);
    });
    child.on('exit', (code) => resolve(code ?? 1));
  }).finally(() => running.delete(entry));
  running.add(entry);
  return entry;
}

function signalGroup(entry, signal) {
  try {
    process.kill(-entry.child.pid, signal);
  } catch {
    // The group has already ended.
  }
}

/** Ends all that was started, and waits until it is gone. */
export async function stopAll() {
  const entries = [...running];
  for (const entry of entries) signalGroup(entry, 'SIGTERM');
  await Promise.race([Promise.all(entries.map((entry) => entry.ended)), sleep(4000)]);
  for (const entry of entries) signalGroup(entry, 'SIGKILL');
}

let isListening = false;

export function stopOnSignals() {
  if (isListening) return;
  isListening = true;
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) {
    process.once(signal, async () => {
      isStopping = true;
      await stopAll();
      process.exit(signal === 'SIGINT' ? 130 : 143);
    });
  }
  process.once('exit', () => {
    for (const entry of running) signalGroup(entry, 'SIGKILL');
  });
}

function tryPort(port) {
  return new Promise((resolve) => {
    const server = createServer();
    server.once('error', () => resolve(undefined));
    server.listen(port, '127.0.0.1', () => {
      const taken = server.address().port;
      server.close(() => resolve(taken));
    });
  });
}

/** The wished port where it is free, else any that is. */
export async function freePort(wished = 0) {
  return (await tryPort(wished)) ?? (await tryPort(0));
}

/** Waits until the address answers; fails with the last output of the program when that ends first. */
export async function untilAnswers(url, entry, seconds = 60) {
  let ended = false;
  entry.ended.then(() => (ended = true));
  for (let waited = 0; waited < seconds * 10 && !ended; waited += 1) {
    try {
      await fetch(url, { signal: AbortSignal.timeout(5000) });
      return;
    } catch {
      await sleep(100);
    }
  }
  throw new Error(`${entry.name} did not start.\n${entry.log.trim()}`);
}
