using System.Collections;

namespace Brisolo;

/// <summary>Introduces the first guest, and the first driver, who pays more. Whoever has met one knows them.</summary>
public sealed class VipBalloon : Singleton<VipBalloon>
{
    const float SecondsShown = 5;
    const float Size = 84;

    HeadBalloon balloon = null!;

    public void Init(VipType type, SceneObject who)
    {
        string mark = $"ShowVIPBalloon_{type}";
        if (Preferences.GetBool(mark))
            return;
        Preferences.SetBool(mark, true);
        StartRoutine(Follow(who));
    }

    protected override void OnWake() => balloon = new HeadBalloon(Object, "VipBalloon", Size, Size, "IconCrown");

    IEnumerator Follow(SceneObject who)
    {
        for (double end = Clock.Now + SecondsShown; Clock.Now < end && who.ActiveInHierarchy;)
        {
            balloon.ShowOver(who.Position);
            yield return null;
        }

        balloon.Hide();
    }
}
