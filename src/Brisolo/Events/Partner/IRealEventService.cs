namespace Brisolo;

/// <summary>The partner's side of the lucky draw: its season, views and button. The desktop has none.</summary>
public interface IRealEventService
{
    bool IsOpen { get; }

    Steps Init();

    /// <summary>Keeps the button in step with the connection, for the rest of the run.</summary>
    Steps CheckNetwork();

    Steps OpenAtAppOpen();

    Steps Open(bool isCheckInit);
}
