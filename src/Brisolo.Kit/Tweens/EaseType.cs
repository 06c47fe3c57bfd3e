namespace Vantrel.Util;

/// <summary>The curves of <see cref="EaseUtil"/>. One that eases at both ends is a blend of two.</summary>
public enum EaseType
{
    Linear,
    SineIn,
    SineOut,
    QuadIn,
    QuadOut,
    CubicIn,
    CubicOut,
    QuartIn,
    QuartOut,
    QuintIn,
    QuintOut,
    ExpoIn,
    ExpoOut,
    CircIn,
    CircOut,
    BackIn,
    BackOut,
    ElasticIn,
    ElasticOut,
    BounceIn,
    BounceOut,
}
