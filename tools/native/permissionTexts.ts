/** What iOS tells the user when it asks for a permission, in each language of the app. */
export const permissionTexts = {
  ja: {
    position: '近くのスポットのご提案と、距離の表示に位置情報を使用します。',
    photos: '選択した写真を、プロフィール・口コミ・プラン・メッセージに追加します。',
    camera: '撮影した写真を、プロフィール・口コミ・プラン・メッセージに追加します。',
    savePhotos: 'アプリで撮影した写真をライブラリに保存します。',
  },
  en: {
    position: 'Your position is used to suggest places near you and to show distances.',
    photos: 'Photos that you choose are added to your profile, reviews, plans and messages.',
    camera: 'Photos that you take are added to your profile, reviews, plans and messages.',
    savePhotos: 'Photos that you take in the app are saved to your library.',
  },
  ko: {
    position: '주변 장소를 추천하고 거리를 표시하기 위해 위치 정보를 사용합니다.',
    photos: '선택한 사진을 프로필, 리뷰, 플랜, 메시지에 추가합니다.',
    camera: '촬영한 사진을 프로필, 리뷰, 플랜, 메시지에 추가합니다.',
    savePhotos: '앱에서 촬영한 사진을 보관함에 저장합니다.',
  },
  'zh-Hans': {
    position: '位置信息用于推荐附近的地点并显示距离。',
    photos: '您选择的照片将添加到个人资料、评价、行程和消息中。',
    camera: '您拍摄的照片将添加到个人资料、评价、行程和消息中。',
    savePhotos: '在应用内拍摄的照片将保存到您的图库。',
  },
  'zh-Hant': {
    position: '位置資訊用於推薦附近的地點並顯示距離。',
    photos: '您選擇的照片將加入個人資料、評價、行程和訊息中。',
    camera: '您拍攝的照片將加入個人資料、評價、行程和訊息中。',
    savePhotos: '在 App 內拍攝的照片將儲存到您的圖庫。',
  },
};
