namespace Brisolo;

/// <summary>Goals that are reached one after the other. A restaurant has several such rows side by side.</summary>
public sealed class StageFlow(params Progress[] progresses)
{
    public Progress[] Progresses { get; set; } = progresses;
}
