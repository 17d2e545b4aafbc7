/** Dark blue place names, pale land, plain roads without names and thin beige rail lines. */
export const appMapStyle = [
  { featureType: 'administrative.locality', elementType: 'labels.text.fill', stylers: [{ color: '#2c52a2' }] },
  { featureType: 'administrative.neighborhood', elementType: 'labels.text.fill', stylers: [{ color: '#2c52a2' }] },
  {
    featureType: 'landscape.natural',
    elementType: 'geometry.fill',
    stylers: [{ visibility: 'on' }, { color: '#e0efef' }],
  },
  { featureType: 'landscape.natural.landcover', elementType: 'geometry.fill', stylers: [{ color: '#f5f5f5' }] },
  { featureType: 'poi', elementType: 'geometry.fill', stylers: [{ visibility: 'on' }, { color: '#c0e8e8' }] },
  { featureType: 'poi.park', elementType: 'geometry.fill', stylers: [{ color: '#c6ebbd' }] },
  { featureType: 'road', elementType: 'geometry', stylers: [{ lightness: 100 }, { visibility: 'simplified' }] },
  { featureType: 'road', elementType: 'labels', stylers: [{ visibility: 'off' }] },
  {
    featureType: 'transit.line',
    elementType: 'geometry',
    stylers: [{ visibility: 'on' }, { lightness: 700 }, { color: '#e1d8b9' }, { weight: '1.00' }],
  },
  { featureType: 'water', elementType: 'all', stylers: [{ color: '#7dcdcd' }] },
  { featureType: 'water', elementType: 'geometry.fill', stylers: [{ color: '#addbf1' }] },
  { featureType: 'water', elementType: 'labels.text.fill', stylers: [{ color: '#2c52a2' }] },
  { featureType: 'water', elementType: 'labels.text.stroke', stylers: [{ color: '#ffffff' }] },
];
