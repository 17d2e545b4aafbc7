/**
 * Japanese congratulations for a saved spot that became an official one.
 */
export const officializeModal = {
  adopted: 'PILVO公認スポットに\n採用されました',
  byInstagram: 'Instagramから保存いただいたスポットが\nPILVO公認スポットに採用されました',
  congratulations: 'おめでとうございます！',
  readMore: '詳しく見る',
};
