// A link of the web site that starts the application.
import {Linking} from 'react-native';
import {Screens} from '@/navigation/Screens';
import {frontScreenId, launch, rememberKnownAccount} from './support/application';
import {until} from './support/clock';

it('opens the screen of the link that launched it', async () => {
  jest.mocked(Linking.getInitialURL).mockResolvedValue('https://vemalo.vn/post/3001');
  await rememberKnownAccount();
  await launch();
  await until(() => expect(frontScreenId()).toBe(Screens.PostDetail));
});
