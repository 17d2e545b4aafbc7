import type { Router } from '../http';
import { findAccount } from '../identity/accounts';
import { refuse } from './handlers';

/** What the app asks outside the backend, without a token: the function gateway and the bus operator's alerts. */
export function registerGateway(router: Router) {
  router.on('GET', '/gateway/{stage}/maintenance', () => Response.json({ status: 0 }));

  router.on('GET', '/gateway/{stage}/prepare-signup', ({ url }) => {
    const email = new URL(url).searchParams.get('email') ?? '';
    if (!/^\S+@\S+\.\S+$/.test(email)) refuse(400, 'invalid_email', 'Not an e-mail address');
    if (findAccount('email', email)?.confirmed) refuse(409, 'email_exists', 'The address has an account');
    return Response.json({});
  });

  const translated = (text: string) => ({ translation: [{ language: 'ja', text }] });
  router.on('GET', '/alert', () =>
    Response.json({
      description_text: [
        {
          header_text: translated('年末年始の運行について'),
          description_text: translated(
            '・12月29日から1月3日までは休日ダイヤで運行します\n・丘めぐり線は最終便が30分早くなります',
          ),
        },
      ],
    }),
  );
}
