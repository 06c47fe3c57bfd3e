namespace Brisolo;

/// <summary>A place where customers can be heard, as soon as there are tables to sit at.</summary>
public sealed class AmbientArea : Component
{
    public Zone Zone { get; set; }

    static SoundManager Sound => soundManager;

    protected override void OnTriggerEnter(Volume other)
    {
        if (!BGMArea.IsPlayer(other) || gameManager.CurInstanceData?.zoneActiveTableCount[(int)Zone] is not > 0)
            return;
        Sound.AmbientCount++;
        Sound.PlayAmbientBGM();
    }

    protected override void OnTriggerLeave(Volume other)
    {
        if (!BGMArea.IsPlayer(other))
            return;
        Sound.AmbientCount = Math.Max(0, Sound.AmbientCount - 1);
        if (Sound.AmbientCount == 0)
            Sound.StopAmbientBGM();
    }
}
