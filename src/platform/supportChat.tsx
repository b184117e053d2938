import Ionicons from '@expo/vector-icons/Ionicons';
import { getRandomBytes } from 'expo-crypto';
import { useEffect, useState } from 'react';
import { Modal, Pressable, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { buildSettings } from './buildSettings';
import { ChatPage } from './ChatPage';
import { chatUser } from './chatUser';
import { KeyboardAvoidingView } from './keyboard';
import { getSecret, setSecret } from './secureStore';
import { serviceOff } from './serviceOff';

let openWindow: (() => void) | undefined;

/** Logs it if this build has no support chat. */
export function configureChat(): void {
  if (!buildSettings.crispWebsiteId) serviceOff('Support chat');
}

/** Opens the chat, once its window is mounted. */
export function openSupportChat(): void {
  openWindow?.();
}

/** The chat's window, mounted once for as long as the app runs. */
export function SupportChatWindow() {
  const [address, setAddress] = useState('');
  const close = () => setAddress('');

  useEffect(() => {
    openWindow = () => void chatAddress().then(setAddress);
    return () => {
      openWindow = undefined;
    };
  }, []);

  return (
    <Modal visible={address !== ''} animationType="slide" onRequestClose={close}>
      <SafeAreaView style={styles.window}>
        <Pressable accessibilityRole="button" accessibilityLabel="Close" style={styles.close} onPress={close}>
          <Ionicons name="close" size={28} color="#fff" />
        </Pressable>
        {address !== '' && (
          <KeyboardAvoidingView automaticOffset behavior="padding" style={styles.page}>
            <ChatPage address={address} />
          </KeyboardAvoidingView>
        )}
      </SafeAreaView>
    </Modal>
  );
}

async function chatAddress(): Promise<string> {
  const website = buildSettings.crispWebsiteId;
  if (!website) return '';
  const query = new URLSearchParams({ website_id: website });
  const user = chatUser();
  if (user) {
    query.set('user_email', user.email);
    query.set('token_id', await conversationToken(user.id));
  }
  return `https://go.crisp.chat/chat/embed/?${query}`;
}

/** Anybody who has the token can read the conversation, so it is random and not made from the user's id. */
async function conversationToken(userId: string): Promise<string> {
  const key = `support_chat_${userId}`;
  const known = await getSecret(key);
  if (known) return known;
  const token = Array.from(getRandomBytes(24), (byte) => byte.toString(16).padStart(2, '0')).join('');
  await setSecret(key, token);
  return token;
}

const styles = StyleSheet.create({
  // The text of the status bar is white in the whole app, so it needs a dark background.
  window: { flex: 1, backgroundColor: '#007944' },
  close: { alignSelf: 'flex-end', padding: 10 },
  page: { flex: 1, backgroundColor: '#fff' },
});
