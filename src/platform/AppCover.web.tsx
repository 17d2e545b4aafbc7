import type { ReactNode } from 'react';
import { Modal } from 'react-native';
import { nameDialog } from '@/platform/browserPage';

export const AppCover = ({ children }: { children: ReactNode }) => <Modal ref={nameDialog}>{children}</Modal>;
