using Brisolo.Content;
using Vantrel.Util;

namespace Brisolo;

/// <summary>A model of the cook that wears one of his skins, to be seen from close by.</summary>
public sealed class PlayerSkin : Component
{
    public int CurrentIndex { get; set; } = -1;

    /// <summary>Null until it is first dressed.</summary>
    public Animator? Animator { get; private set; }

    public static bool TryGetValue(IReadOnlyList<PersonLook> list, int index, out PersonLook result) =>
        list.TryGetValue(index, out result);

    public void Change(int index)
    {
        CurrentIndex = index;
        Animator = People.Add(Object, Outfits.Of(index), isCloseUp: true);
    }
}
