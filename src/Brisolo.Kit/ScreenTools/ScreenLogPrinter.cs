namespace Vantrel.Util;

/// <summary>Named lines of text for developers, in the top left corner over everything else. It outlives scenes.</summary>
public sealed class ScreenLogPrinter : Component
{
    const int Order = 10_000;
    const float Margin = 15;                // canvas pixels
    const float LetterSize = 25;
    const float ShadowWidth = 2;
    const float LineShare = 0.025f;         // of the screen's height

    static readonly Color[] Colors = ["#FFEB04", "#00FFFF", "#00FF00", "#FF00FF", "#FFFFFF", "#0000FF"];

    static ScreenLogPrinter? instance;

    readonly Dictionary<string, PrinterHandler> handlers = [];

    public static ScreenLogPrinter Instance => instance = instance.OrNull() ?? CreatePrinter();

    /// <summary>Switched off, the lines are hidden, and go on taking their texts.</summary>
    public bool UseDebugLogScreen
    {
        get => Object.Active;
        set => Object.Active = value;
    }

    /// <summary>The line of that name. A new one comes below all others.</summary>
    public IPrinterHandler GetPrinterHandler(string key)
    {
        if (!handlers.TryGetValue(key, out PrinterHandler? handler))
            handlers[key] = handler = new PrinterHandler(key, AddLine(key, handlers.Count)) { Log = "" };
        return handler;
    }

    static ScreenLogPrinter CreatePrinter()
    {
        var overlay = new SceneObject("DebugScreenPrinter");
        overlay.KeepAcrossScenes();
        overlay.Add<Canvas>(static canvas => canvas.Order = Order);
        return overlay.Add<ScreenLogPrinter>();
    }

    Label AddLine(string key, int row)
    {
        float belowTop = (Screen.WindowSize.Y - Screen.SafeArea.Max.Y) / Screen.Scale;
        var line = new SceneObject(key, Object);
        UiRect rect = line.Add<UiRect>().Pin(Anchor.TopLeft, Margin, belowTop + Margin);
        rect.AnchorMin = rect.AnchorMax = new Vector2(0, 1 - (LineShare * row));
        return line.Add<Label>(label =>
        {
            (label.Size, label.Align, label.Color) = (LetterSize, Anchor.TopLeft, Colors[row % Colors.Length]);
            (label.OutlineColor, label.OutlineWidth) = (Color.Black, ShadowWidth);
        });
    }

    sealed class PrinterHandler(string key, Label label) : IPrinterHandler
    {
        public string Key => key;

        public required string Log
        {
            get;
            set => label.Text = $"[{key}] {field = value}";
        }
    }
}
