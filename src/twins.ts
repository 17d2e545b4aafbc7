/**
 * The compiler reads only the phone's file wherever a module has a `.web` twin. Here it compares the two: the twin
 * exports the same names, each of a type that can stand in. The linter refuses a twin that is missing from the list.
 */
type Twin<Phone, Web extends Phone & Record<Exclude<keyof Web, keyof Phone>, never>> = [Phone, Web];

export type Twins = [
  Twin<typeof import('@/components/Gradient'), typeof import('@/components/Gradient.web')>,
  Twin<typeof import('@/components/pictures/Picture'), typeof import('@/components/pictures/Picture.web')>,
  Twin<typeof import('@/i18n/tables'), typeof import('@/i18n/tables.web')>,
  Twin<typeof import('@/platform/AppCover'), typeof import('@/platform/AppCover.web')>,
  Twin<typeof import('@/platform/AppMap'), typeof import('@/platform/AppMap.web')>,
  Twin<typeof import('@/platform/ContextMenu'), typeof import('@/platform/ContextMenu.web')>,
  Twin<typeof import('@/platform/LottiePane'), typeof import('@/platform/LottiePane.web')>,
  Twin<typeof import('@/platform/Refresh'), typeof import('@/platform/Refresh.web')>,
  Twin<typeof import('@/platform/WebPane'), typeof import('@/platform/WebPane.web')>,
  Twin<typeof import('@/platform/YouTube'), typeof import('@/platform/YouTube.web')>,
  Twin<typeof import('@/platform/addresses'), typeof import('@/platform/addresses.web')>,
  Twin<typeof import('@/platform/afterStart'), typeof import('@/platform/afterStart.web')>,
  Twin<typeof import('@/platform/alert'), typeof import('@/platform/alert.web')>,
  Twin<typeof import('@/platform/analytics'), typeof import('@/platform/analytics.web')>,
  Twin<typeof import('@/platform/browserPage'), typeof import('@/platform/browserPage.web')>,
  Twin<typeof import('@/platform/clipboard'), typeof import('@/platform/clipboard.web')>,
  Twin<typeof import('@/platform/device'), typeof import('@/platform/device.web')>,
  Twin<typeof import('@/platform/fieldKeyboard'), typeof import('@/platform/fieldKeyboard.web')>,
  Twin<typeof import('@/platform/formValue'), typeof import('@/platform/formValue.web')>,
  Twin<typeof import('@/platform/keyboard'), typeof import('@/platform/keyboard.web')>,
  Twin<typeof import('@/platform/keys'), typeof import('@/platform/keys.web')>,
  Twin<typeof import('@/platform/mouseDrag'), typeof import('@/platform/mouseDrag.web')>,
  Twin<typeof import('@/platform/openSettings'), typeof import('@/platform/openSettings.web')>,
  Twin<typeof import('@/platform/ownLayer'), typeof import('@/platform/ownLayer.web')>,
  Twin<typeof import('@/platform/photoLibrary'), typeof import('@/platform/photoLibrary.web')>,
  Twin<typeof import('@/platform/push'), typeof import('@/platform/push.web')>,
  Twin<typeof import('@/platform/readImageFileByBase64'), typeof import('@/platform/readImageFileByBase64.web')>,
  Twin<typeof import('@/platform/serifFonts'), typeof import('@/platform/serifFonts.web')>,
  Twin<typeof import('@/platform/share'), typeof import('@/platform/share.web')>,
  Twin<typeof import('@/platform/shrinkToFit'), typeof import('@/platform/shrinkToFit.web')>,
  Twin<typeof import('@/platform/toJpeg'), typeof import('@/platform/toJpeg.web')>,
  Twin<typeof import('@/platform/useBackKey'), typeof import('@/platform/useBackKey.web')>,
  Twin<typeof import('@/platform/usePageGuard'), typeof import('@/platform/usePageGuard.web')>,
  Twin<typeof import('@/platform/useSidewaysWheel'), typeof import('@/platform/useSidewaysWheel.web')>,
  Twin<typeof import('@/platform/useWheelScrolling'), typeof import('@/platform/useWheelScrolling.web')>,
  Twin<typeof import('@/theme/column'), typeof import('@/theme/column.web')>,
];
