namespace Brisolo.OnBoarding;

/// <summary>
/// The opening of a restaurant that is seen across the corner. A second camera films it, on a rig that moves in its own
/// way for each side on which a door may be.
/// </summary>
public sealed class OnBoarding_CafeOpen : CafeOpening
{
    const float SecondsToZoom = 0.9f;
    const float SecondsToTurn = 0.5f;

    /// <summary>The rig that carries the second camera.</summary>
    public SceneObject _camPivot = null!;
    public Camera _onBoardingCam = null!;
    public Animator _camAnim = null!;

    /// <summary>One entry for each direction, from the first on.</summary>
    public CafeOpen_OnBoardingData[] _stageOnBoardingDataList = [];

    Camera _mainCam = null!;
    float _origin_OrthographicSize;
    Quaternion _origin_RotationValue;
    Vector3 fromCook;

    /// <summary>Where the game's own camera goes on following the cook, who may have moved.</summary>
    Vector3 PlaceToFollow => Cook.Object.Position + fromCook;

    public async Steps Co_OnStart(int curStageIdx, Vector3 doorPosition, DoorDirection doorDirType, Action doorOpenAction)
    {
        CafeOpen_OnBoardingData shot = Array.Find(_stageOnBoardingDataList, entry => entry.DirectionType == doorDirType);
        if (Camera.Main is not { } main || shot._camOrthographicSize <= 0)
        {
            // Nobody knows how to film this door; it opens all the same.
            doorOpenAction();
            return;
        }

        _mainCam = main;
        (_origin_OrthographicSize, _origin_RotationValue, fromCook) = (main.Size, main.Object.Rotation, main.Object.Position - Cook.Object.Position);
        await Play(curStageIdx, Open, OnStartCam(shot, doorPosition), WatchToTheEnd(doorDirType.ToString()), OnEndCam());

        void Open()
        {
            doorOpenAction();
            _camAnim.Play(doorDirType.ToString());
            Cook.Object.TweenAngles(shot._charRot, SecondsToTurn);
        }
    }

    protected override void OnStart() => Follower.AddCover(static () => isOnBoarding);

    protected override void End()
    {
        _camAnim.Play("Idle");
        Tweens.Kill(_camPivot);
        _onBoardingCam.Enabled = false;
        (_mainCam.Size, _mainCam.Object.Rotation, _mainCam.Object.Position) = (_origin_OrthographicSize, _origin_RotationValue, PlaceToFollow);
        base.End();
    }

    /// <summary>Flies to the door. From there the second camera goes on, without a cut that one could see.</summary>
    async Steps OnStartCam(CafeOpen_OnBoardingData shot, Vector3 doorPosition)
    {
        Tweens.Float(_mainCam.Size, shot._camOrthographicSize, SecondsToZoom, size => _mainCam.Size = size);
        await _mainCam.Object.TweenPosition(MyCamera.Instance!.GetCamPosForTargetFocus(doorPosition + shot._startPos), SecondsToGo).UntilDone;

        (_camPivot.Position, _camPivot.Rotation) = (_mainCam.Object.Position + (_mainCam.Object.Forward * MyCamera.Distance), _mainCam.Object.Rotation);
        _onBoardingCam.Size = _mainCam.Size;
        _onBoardingCam.Enabled = true;
    }

    async Steps WatchToTheEnd(string state)
    {
        while (_camAnim.StateName == state && _camAnim.NormalizedTime < 1)
            await Wait.NextFrame;
    }

    async Steps OnEndCam()
    {
        _camAnim.Play("Idle");
        Tweens.Float(_onBoardingCam.Size, _origin_OrthographicSize, SecondsToGo, size => _onBoardingCam.Size = size);
        _camPivot.TweenRotation(_origin_RotationValue, SecondsToGo);
        await _camPivot.TweenPosition(PlaceToFollow + (Vector3.Transform(Vector3.UnitZ, _origin_RotationValue) * MyCamera.Distance), SecondsToGo).UntilDone;
    }
}
