namespace Brisolo;

/// <summary>A line of the <see cref="WindowTable"/>.</summary>
public sealed class WindowKind
{
    readonly Func<SceneObject, Window> add;

    WindowKind(Type type, Func<SceneObject, Window> add) => (Type, this.add) = (type, add);

    public Type Type { get; }

    public Covers Covers { get; private init; }

    public bool IsSheet => Covers.Has(Covers.Sheet);

    /// <summary>Under which kind <see cref="PopupView"/> knows it. One class may serve several kinds, a line for each.</summary>
    public EPopupView? Popup { get; private init; }

    /// <summary>Under which kind <see cref="ContentsStack"/> knows it.</summary>
    public EContents? Contents { get; private init; }

    /// <summary>Its close button comes a moment after the rest, so that nobody closes by mistake what he has not seen yet.</summary>
    public bool ClosesLate { get; private init; }

    /// <summary>It tells what the player hears only once, so while it waits for its turn it outlasts a change of stage.</summary>
    public bool ComesOnce { get; private init; }

    /// <summary>Of the screens that share their <see cref="Contents"/>, the publisher's switches choose one.</summary>
    public Func<bool>? IsChosen { get; private init; }

    public static WindowKind Of<T>(
        Covers covers = Covers.Dialog,
        EPopupView? popup = null,
        EContents? contents = null,
        bool closesLate = false,
        bool comesOnce = false,
        Func<bool>? isChosen = null)
        where T : Window, new() => new(typeof(T), static place => place.Add<T>())
        {
            Covers = contents == null ? covers : covers | Covers.Windows,
            Popup = popup,
            Contents = contents,
            ClosesLate = closesLate,
            ComesOnce = comesOnce,
            IsChosen = isChosen,
        };

    public override string ToString() => Type.Name;

    internal Window AddTo(SceneObject place) => add(place);
}
