/*
 * Builds one card of the testers' panel and hands each press back to its CheatItem as text,
 * through OnExecute. Build lays out the row and the folded description, then AddControl adds what
 * fits the item's type. The controls share one kind of execute button and differ in the text it
 * reads. A label has no button: OnFrame keeps asking the item for its text instead.
 */
using System.Globalization;
using Vantrel.Util;
using Vantrel.Util.Cheat;

namespace Brisolo;

/// <summary>One item of the <see cref="CheatView"/>: its name, the control of its kind, and a description that a button unfolds.</summary>
sealed class CheatItemView : Component
{
    const float UPDATE_INTERVAL = 0.2f;     // seconds
    const float Height = 52;
    const float ButtonWidth = 100;
    const float ControlWidth = 200;

    CheatItem item = null!;
    SceneObject row = null!;
    /// <summary>
    /// Set for a label item only; null tells OnFrame that there is nothing to refresh.
    /// </summary>
    Label? value;
    double nextUpdate;

    /// <summary>
    /// Takes out blanks and nothing else: "No money" gives "CheatNomoney".
    /// </summary>
    string Prefix => "Cheat" + item.Name.Replace(" ", "", StringComparison.Ordinal);

    /// <summary>
    /// The item and the row are set first, because Prefix and AddControl read them.
    /// </summary>
    internal static void Build(SceneObject list, CheatItem item, string status) => list.AddCard(item.Name).Add<CheatItemView>(view =>
    {
        (view.item, view.row) = (item, view.Object.AddRow("Row"));
        SceneObject description = view.Object.AddParagraph("Description", item.Description, TextSizes.Small, Anchor.Left).Soft().Object;
        description.Active = false;
        view.row.AddIconButton(view.Prefix + "Info", ButtonColor.White, "IconInfo", Height).OnClick(() => description.Active = !description.Active);
        view.row.AddLabel("Name", item.Name);
        view.row.AddSpace();
        view.AddControl(status);
    });

    protected override void OnFrame()
    {
        if (value == null || Clock.Now < nextUpdate)
            return;
        nextUpdate = Clock.Now + UPDATE_INTERVAL;
        value.Text = item.OnExecute("");
    }

    void AddControl(string status)
    {
        switch (item.CheatType)
        {
            case E_CheatType.Button:
                AddExecuteButton(static () => "");
                break;
            case E_CheatType.CheckBox:
                SceneObject check = row.AddPicture("Check", "IconTicked", Height).Object;
                // A status that doesn't parse as true or false leaves the tick hidden.
                check.Active = bool.TryParse(status, out bool isOn) && isOn;
                // The tick turns over before the item runs, so the item receives the new state,
                // "True" or "False".
                AddExecuteButton(() => $"{check.Active = !check.Active}");
                break;
            case E_CheatType.InputField:
                AddExecuteButton(InputField.AddTo(row, Prefix + "Field", status, ControlWidth, Height).Submit);
                break;
            case E_CheatType.Slider:
                Slider slider = row.AddGauge(Prefix + "Slider");
                slider.Object.GetOrAdd<UiRect>().Sized(ControlWidth, Height * 0.6f);
                slider.Object.Get<Image>()!.CatchesPresses = true;
                (slider.Interactable, slider.Value) = (true, status.FloatValue(0));
                // The invariant culture keeps the point as decimal sign, so a half goes out as
                // "0.5" whatever the device's language.
                AddExecuteButton(() => slider.Value.ToString(CultureInfo.InvariantCulture));
                break;
            case E_CheatType.Label:
                value = row.AddLabel("Value", item.OnExecute(status)).Soft();
                break;
        }
    }

    /// <summary>
    /// The status is a function so that the control is read at the press, not when the button is
    /// built.
    /// </summary>
    void AddExecuteButton(Func<string> status) =>
        row.AddButton(Prefix + "Button", ButtonColor.Green, "Do", width: ButtonWidth, height: Height).OnClick(() => item.OnExecute(status()));
}
