using Brisolo.Content;

namespace Brisolo;

/// <summary>
/// The show of a wall that comes down: it shudders, and then blocks stand in for it, which tumble away from its middle
/// outwards. The object stands at the middle of the wall's foot; the wall runs along z and falls towards +x.
/// </summary>
public sealed class WallFall : Component
{
    /// <summary>From the first shudder until the last block is gone.</summary>
    public const float Seconds = RumbleSeconds + WaveSeconds + FallSeconds + SecondsLying + ShrinkSeconds;

    const float RumbleSeconds = 0.8f;
    const float WaveSeconds = 0.7f;         // until the outermost blocks set off
    const float FallSeconds = 0.6f;
    const float SecondsLying = 0.3f;
    const float ShrinkSeconds = 0.3f;
    const int Layers = 5;
    const int PaintedLayers = 2;            // the lowest have the colour of the house
    const int BlocksInLayer = 16;
    const int DustClouds = 5;
    const float Hop = 0.9f;                 // metres
    static readonly Vector3 Shudder = new(0.07f, 0, 0.03f);

    /// <summary>The wall as long as it stands.</summary>
    public SceneObject Standing { get; set; } = null!;

    public Theme Theme { get; set; } = null!;

    public float Length { get; set; }

    public async Steps Rumble()
    {
        soundManager.PlayFX(SoundId.Trash, 0.6f);
        await Standing.ShakePosition(Shudder, RumbleSeconds, swings: 18).UntilDone;
    }

    public void Tumble()
    {
        var size = new Vector3(Walls.Thickness, Walls.Height / Layers, Length / BlocksInLayer);
        for (int layer = 0; layer < Layers; layer++)
        {
            // Every other layer has one block less, so that the joints do not line up.
            int blocks = BlocksInLayer - (layer % 2);
            for (int i = 0; i < blocks; i++)
            {
                var place = new Vector3(0, (layer + 0.5f) * size.Y, (i - ((blocks - 1) / 2f)) * size.Z);
                Throw(AddBlock(place, size, layer < PaintedLayers ? Theme.Main : Theme.Wall));
            }
        }

        for (int cloud = 0; cloud < DustClouds; cloud++)
            Common.Helper.ParticlePlay(ParticleType.BuildEffect, Object.ToWorld(new Vector3(0, 0.5f, Length * (((cloud + 0.5f) / DustClouds) - 0.5f))));
    }

    SceneObject AddBlock(Vector3 place, Vector3 size, Color color)
    {
        var block = new SceneObject("Block", Object) { LocalPosition = place, LocalScale = size };
        block.Add<ModelView>(view => (view.Mesh, view.Tint) = (Models.Get("WallBlock"), color));
        return block;
    }

    // The higher a block sat, the sooner it goes and the further it flies.
    void Throw(SceneObject block)
    {
        Vector3 from = block.LocalPosition;
        float fromMiddle = MathF.Abs(from.Z) / (Length / 2);
        float delay = WaveSeconds * ((0.75f * fromMiddle) + (0.25f * (1 - (from.Y / Walls.Height))));
        var landing = new Vector3(Dice.Range(0.4f, 1.4f) * (1 + from.Y), Walls.Thickness / 2, from.Z + Dice.Range(-0.7f, 0.7f));
        Tweens.Sequence()
            .Wait(delay)
            .Then(block.TweenJump(Object.ToWorld(landing), Hop, FallSeconds))
            .With(block.TweenLocalAngles(new Vector3(0, Dice.Range(-60f, 60f), -90), FallSeconds))
            .Wait(SecondsLying)
            .Then(block.TweenScale(0, ShrinkSeconds))
            .Call(block.Destroy);
    }
}
