// Names the build values that can't be right. `exportWeb` asks first: the page would be built all the same.
import { requiredSettings, type SettingName, settingNames } from '../src/platform/settingNames';

const { env } = process;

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
  const problem = problemOf(name);
  if (problem) problems.set(problem, [...(problems.get(problem) ?? []), name]);
}
if (problems.size) {
  console.error("These build values can't be right; .env.example tells what each is for:");
  for (const [problem, names] of problems) console.error(`  ${problem}: ${names.join(', ')}`);
  process.exit(1);
}
