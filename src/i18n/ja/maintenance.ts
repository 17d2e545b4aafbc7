/**
 * Japanese maintenance notice, whose line breaks and 30-minute estimate are fixed text.
 */
export const maintenance = {
  nowMaintenance: 'メンテナンス中です',
  wait: 'ご迷惑をおかけしており\n誠に申し訳ございません。\n\n現在、アプリをより良くするための\nメンテナンスを行っております。\n\nもうしばらくお待ちください。\n（最大30分程度）',
};
