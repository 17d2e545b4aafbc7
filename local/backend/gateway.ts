import type { Router } from '../http';

/** What the app asks outside the backend, without a token: the maintenance status and the bus operator's alerts. */
export function registerGateway(router: Router) {
  router.on('GET', '/gateway/{stage}/maintenance', () => Response.json({ status: 0 }));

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
