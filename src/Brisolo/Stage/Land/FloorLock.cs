namespace Brisolo;

/// <summary>A part of the floor that nobody may enter yet.</summary>
public sealed class FloorLock : Area
{
    /// <summary>Lets everybody in, with some ado when it happens now.</summary>
    public void OpenFloor(bool isCreate)
    {
    }

    public void Lock()
    {
    }
}
