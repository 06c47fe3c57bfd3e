namespace Hearth.Desktop;

/// <summary>What the game says about a voice: which clip, how loud, how fast, from which side.</summary>
readonly record struct Sounding(long Number, SoundClip Clip, float Volume, float Pitch, bool Loop, float Pan);
