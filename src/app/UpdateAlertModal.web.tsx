/** A browser always loads the newest version. */
export const UpdateAlertModal = () => <></>;
