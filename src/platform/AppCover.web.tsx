import type { ReactNode } from 'react';
import { Modal } from 'react-native';
import { asDialog } from '@/platform/browserPage';

export const AppCover = ({ children }: { children: ReactNode }) => <Modal ref={asDialog}>{children}</Modal>;
