namespace Hearth;

/// <summary>What the game says about a voice: which clip, from which second on, how loud, how fast, from which side.</summary>
readonly record struct Sounding(long Number, SoundClip Clip, double Start, float Volume, float Pitch, bool Loop, float Pan);
