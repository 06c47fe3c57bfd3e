/*
 * Puts a speaker's name and words into a headed balloon and has it follow him. Open sets colour,
 * heading and talk anew each time, so one balloon can serve several speakers.
 */
using Vantrel.Localize;

namespace Brisolo;

/// <summary>What somebody says in a little scene, under his name.</summary>
public sealed class DirectionBalloonView : HeadedBalloon
{
    const float Width = 310;
    const float Height = 112;
    static readonly Color OfPlayer = "#FE4528";
    static readonly Color OfOthers = "#3159DE";

    readonly Label TMP_Talk;

    public DirectionBalloonView(SceneObject parent, string name)
        : base(parent, name, Width, Height)
    {
        TMP_Talk = Contents.AddText("Talk", "", TextSizes.Small);
        (TMP_Talk.Wraps, TMP_Talk.Shrinks) = (true, true);
    }

    public void Open(DirectionCharacterType type, SceneObject target)
    {
        Upper.Color = type == DirectionCharacterType.Player ? OfPlayer : OfOthers;
        // Delivery is 2, so it needs texts under DIRECTION_CHARACTER_2 and
        // DIRECTION_CHARACTER_2_TALK.
        Heading.Localize($"DIRECTION_CHARACTER_{(int)type}");
        TMP_Talk.Localize($"DIRECTION_CHARACTER_{(int)type}_TALK");
        Follow(target);
    }
}
