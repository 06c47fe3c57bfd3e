namespace Brisolo;

/// <summary>Shows one of several things: the look of a gift, or what the cook rides.</summary>
public sealed class BoostObjectItem : Component
{
    public SceneObject[] BoostObject = [];

    /// <summary>Beyond the end, the last; below 0, none.</summary>
    public void SelectItem(int index)
    {
        for (int i = 0; i < BoostObject.Length; i++)
            BoostObject[i].Active = i == Math.Min(index, BoostObject.Length - 1);
    }
}
