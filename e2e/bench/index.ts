import { availableParallelism, loadavg } from 'node:os';
import { join } from 'node:path';
import { type Browser, chromium } from '@playwright/test';
import { modulesIn } from '../modulesIn';
import { type App, startApp } from './app';
import type { Figure, Scenario } from './scenario';

/** Prints each figure beside its budget. Words after the command choose scenarios by their file names. */

const words = process.argv.slice(2).map((word) => word.toLowerCase());
const all = modulesIn<{ scenario: Scenario }>(join(__dirname, 'scenarios'));
const chosen = all.filter(
  ({ name }) => !words.length || words.some((word) => name.toLowerCase().includes(word)),
);

const runOnce = async (browser: Browser, { measure }: Scenario) => {
  const apps: App[] = [];
  try {
    return await measure(async (options) => {
      const app = await startApp(browser, options);
      apps.push(app);
      return app;
    });
  } finally {
    await Promise.all(apps.map(({ close }) => close()));
  }
};

const median = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)]!;
const round = (value: number) => Number(value.toFixed(1));

/** Prints one line of the table. True when the figure is within its budget. */
const report = ({ name, budget, unit }: Figure, values: number[]) => {
  const value = median(values);
  const isWithin = value <= budget;
  const columns = [
    name.padEnd(52),
    `${round(value)} ${unit}`.padStart(9),
    `at most ${budget} ${unit}`.padEnd(15),
    isWithin ? 'ok  ' : 'OVER',
    values.length > 1 ? `(${values.map(round).join(', ')})` : '',
  ];
  console.log(columns.join('  ').trimEnd());
  return isWithin;
};

const run = async (browser: Browser, scenario: Scenario) => {
  const runs: Figure[][] = [];
  while (runs.length < (scenario.runs ?? 3)) runs.push(await runOnce(browser, scenario));
  const valuesAt = (index: number) => runs.map((figures) => figures[index]!.value);
  return runs[0]!.map((figure, index) => report(figure, valuesAt(index))).every(Boolean);
};

const runAll = async () => {
  if (!chosen.length) console.error(`The scenarios are: ${all.map(({ name }) => name).join(', ')}.`);
  if (loadavg()[0]! > availableParallelism() / 2)
    console.log('This machine is busy: the times will be too long.');
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
  let isPassed = chosen.length > 0;
  for (const { name, load } of chosen) {
    try {
      if (!(await run(browser, load().scenario))) isPassed = false;
    } catch (error) {
      console.error(`${name} failed: ${error}`);
      isPassed = false;
    }
  }
  await browser.close();
  process.exit(isPassed ? 0 : 1);
};

void runAll();
