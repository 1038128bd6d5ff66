import { Modal } from 'react-native';
import { getDocumentKey } from './getDocumentKey';
import { Content } from './templates/Content';
import type { MarketingPageContent } from './types';

interface Props {
  page: MarketingPageContent;
  onDismiss(): void;
}

export const PromptPage = ({ page, onDismiss }: Props) => (
  <Modal transparent animationType="fade" testID="marketingPrompt" onRequestClose={onDismiss}>
    <Content key={getDocumentKey(page)} {...page} onDismiss={onDismiss} />
  </Modal>
);
