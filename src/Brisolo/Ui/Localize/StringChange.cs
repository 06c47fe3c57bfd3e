using Vantrel.Localize;

namespace Brisolo;

/// <summary>Gives the label beside it the text with this key.</summary>
public sealed class StringChange : Component
{
    public string id { get; set; } = "";

    public void ChangeString() => Object.Get<Label>().Localize(stringManager.ChangeKey(id));

    protected override void OnStart() => ChangeString();
}
