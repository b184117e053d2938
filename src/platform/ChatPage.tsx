import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';

// The page would show the last conversation on this device, even another user's. What it remembers is deleted, because
// the address already names the right conversation.
const forget = `
  localStorage.clear();
  document.cookie.split(';').forEach((cookie) => {
    document.cookie = cookie.split('=')[0] + '=; path=/; domain=.crisp.chat; max-age=0';
    document.cookie = cookie.split('=')[0] + '=; path=/; max-age=0';
  });
  true;
`;

export function ChatPage({ address }: { address: string }) {
  return (
    <WebView source={{ uri: address }} style={styles.page} injectedJavaScriptBeforeContentLoaded={forget} />
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
