import { StrictMode } from 'react';
import { createRoot } from 'react-dom/client';
import { chooseStartupLanguage } from './shell/language/choose-language';
import { i18n } from './shell/language/i18n';
import { ThemeProvider } from './shell/services/theme';
import { App } from './shell/start/app';
import { installRendererErrorHandlers } from './shell/start/error-reporting';
import './styles.css';

const root = createRoot(document.getElementById('root')!);

i18n.on('languageChanged', (language) => {
  document.documentElement.lang = language;
});

// The browser knows it before the main process has answered.
document.documentElement.classList.toggle('dark', matchMedia('(prefers-color-scheme: dark)').matches);

function rendererStartup() {
  installRendererErrorHandlers();
  void chooseStartupLanguage(window.quorvan);
  root.render(
    <StrictMode>
      <ThemeProvider>
        <App />
      </ThemeProvider>
    </StrictMode>,
  );
}

if (import.meta.env.DEV && !window.quorvan) {
  // A plain browser has no main process: while developing, it gets an invented one.
  const { showWithFake } = await import('./fake/show-with-fake');
  showWithFake(root, rendererStartup);
} else {
  rendererStartup();
}
