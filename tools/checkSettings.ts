// Names the build values of a file that can't be right. `exportWeb` asks first: the page would be built all the same.
import { readFileSync } from 'node:fs';
import { parseEnv } from 'node:util';
import { requiredSettings, type SettingName, settingNames } from '../src/platform/settingNames';

const { env } = process;
const file = process.argv[2] ?? '.env';

const isAddress = (value: string) => /^https?:\/\/\S+$/.test(value) && URL.canParse(value);
const isHost = (value: string) => !/[/?#@]/.test(value) && isAddress(`https://${value}`);

/** Which names it is for, what their values must be, and what is said of others. The first that fits a name counts. */
const forms: [RegExp, (value: string) => boolean, string][] = [
  [/^LOCAL_SERVICES_URL$/, (value) => value === 'page' || isAddress(value), 'neither an address nor "page"'],
  [/^URL_|_URL$|_SITE$|_DSN$/, isAddress, 'no address (https://…, without spaces)'],
  [/_DOMAIN$/, isHost, 'no host alone (without https:// and path)'],
  [/_POOL_ID$/, (value) => value.startsWith(`${env.AWS_REGION}_`), 'not in the region that AWS_REGION names'],
];

function problemOf(name: SettingName) {
  const value = env[name];
  if (!value) return (requiredSettings as readonly SettingName[]).includes(name) ? 'empty' : undefined;
  if (value.startsWith('{local}')) {
    return env.LOCAL_SERVICES_URL ? undefined : 'still "{local}", though LOCAL_SERVICES_URL is empty';
  }
  const [, isRight, problem] = forms.find(([names]) => names.test(name)) ?? [];
  return isRight?.(value) === false ? problem : undefined;
}

const problems = new Map<string, SettingName[]>();
for (const name of settingNames) {
  // The web app takes the one for iOS.
  const problem = name === 'ANDROID_API_BASE_URL' ? undefined : problemOf(name);
  if (problem) problems.set(problem, [...(problems.get(problem) ?? []), name]);
}
if (problems.size) {
  const text = [...problems].map(([problem, names]) => `  ${problem}: ${names.join(', ')}`).join('\n');
  console.error(`These build values can't be right; .env.example tells what each is for:\n${text}`);
  const inFile = parseEnv(readFileSync(file, 'utf8'));
  const fromShell = settingNames.filter((name) => RegExp(`\\b${name}\\b`).test(text) && env[name] !== inFile[name]);
  if (fromShell.length) console.error(`From the shell, which wins over ${file}: ${fromShell.join(', ')}`);
  process.exit(1);
}
