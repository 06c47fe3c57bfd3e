namespace Rv;

/// <summary>Like <see cref="MyVideoAdSwitch"/>, but without a name the buttons stay as they are.</summary>
public sealed class SetRVbtnShow : Component
{
    public string adNames = "";
    public SceneObject[] rvBtns = [];

    protected override void OnEnable()
    {
        if (adNames.Length == 0)
            return;
        foreach (SceneObject button in rvBtns)
            button.Active = AD.IsVideoReady(adNames);
    }
}
