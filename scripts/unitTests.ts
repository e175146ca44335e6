import {spawnSync} from 'node:child_process';
import {relative} from 'node:path';
import {type Outcome} from '../e2e/sideBySide';

/** What is read of Jest's report. */
interface Report {
  numPassedTests: number;
  numFailedTests: number;
  numRuntimeErrorTestSuites: number;
  testResults: {
    name: string;
    status: string;
    startTime: number;
    endTime: number;
    assertionResults: unknown[];
  }[];
}

/** Runs every unit test. What fails or warns is told at once, the rest by its area at the end. */
export function runUnitTests(): Outcome {
  const {stdout} = spawnSync('npx', ['jest', '--json', '--reporters', './jest/QuietReporter.js'], {
    stdio: ['ignore', 'pipe', 'inherit'],
    maxBuffer: Infinity,
    encoding: 'utf8',
  });
  const report = JSON.parse(stdout) as Report;
  tellAreas(report);
  const {numPassedTests, numFailedTests, numRuntimeErrorTestSuites} = report;
  return {passed: numPassedTests, failed: numFailedTests + numRuntimeErrorTestSuites};
}

/** Such as `src/features/orders`, `src/ui` or `sandbox`. */
const areaOf = (file: string) => /^(src\/features\/|src\/)?[\w.]+/.exec(relative('', file))![0];

function tellAreas({testResults}: Report) {
  const areas: Record<string, Report['testResults']> = {};
  for (const suite of testResults) (areas[areaOf(suite.name)] ??= []).push(suite);
  for (const [area, suites] of Object.entries(areas).sort()) {
    const sign = suites.every(({status}) => status === 'passed') ? '✓' : '✗';
    const tests = suites.flatMap(({assertionResults}) => assertionResults).length;
    const time = suites.reduce((sum, {startTime, endTime}) => sum + endTime - startTime, 0);
    console.log(`${sign} ${area}, ${tests} tests (${time} ms)`);
  }
}
