namespace Brisolo.OnBoarding;

/// <summary>How the opening is filmed, for a door that faces that way.</summary>
/// <param name="_startPos">From the door to what the camera frames first.</param>
/// <param name="_charRot">The angles at which the cook faces the camera.</param>
/// <param name="_camOrthographicSize">How much the camera shows when it arrives.</param>
public readonly record struct CafeOpen_OnBoardingData(DoorDirection DirectionType, Vector3 _startPos, Vector3 _charRot, float _camOrthographicSize);
