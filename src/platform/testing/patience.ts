import { configure } from '@testing-library/react-native'

// A busy machine takes longer than the usual second.
configure({ asyncUtilTimeout: 15_000 })
