using System.Runtime.InteropServices;

namespace Hearth;

/// <summary>
/// Tells volumes and bodies when they begin and cease to overlap. Volumes that are switched off or destroyed go
/// quietly: nobody hears that they left.
/// </summary>
public static class Triggers
{
    static readonly List<Volume> Live = [];

    // Where each of them is in this frame, side by side in memory: nearly all pairs are apart, and are ruled out here.
    static readonly List<Extent> Extents = [];
    static readonly List<Meeting> News = [];

    /// <summary>The nearest live volume that the ray meets, or null.</summary>
    public static Volume? Pick(Ray ray)
    {
        Volume? nearest = null;
        float shortest = float.PositiveInfinity;
        foreach (Volume volume in Live)
        {
            volume.Settle();
            if (volume.Solid.DistanceAlong(ray) is { } distance && distance < shortest)
                (nearest, shortest) = (volume, distance);
        }

        return nearest;
    }

    internal static void Add(Volume volume) => Live.Add(volume);

    internal static void Remove(Volume volume)
    {
        Live.Remove(volume);
        foreach (Volume other in volume.Touching)
            other.Touching.Remove(volume);
        volume.Touching.Clear();
    }

    internal static void RunFrame()
    {
        Extents.Clear();
        foreach (Volume volume in Live)
        {
            volume.Settle();
            Extents.Add(volume.Solid.Extent);
        }

        foreach (Volume volume in Live)
        {
            if (!volume.IsBody)
                continue;
            FindPartings(volume);
            FindMeetings(volume);
        }

        Deliver();
    }

    internal static void Reset()
    {
        Live.Clear();
        News.Clear();
    }

    static void FindPartings(Volume body)
    {
        for (int i = body.Touching.Count - 1; i >= 0; i--)
        {
            Volume volume = body.Touching[i];
            if (Solid.Overlap(volume.Solid, body.Solid))
                continue;
            body.Touching.RemoveAt(i);
            volume.Touching.Remove(body);
            News.Add(new Meeting(volume, body, Begins: false));
        }
    }

    static void FindMeetings(Volume body)
    {
        Extent place = body.Solid.Extent;
        ReadOnlySpan<Extent> extents = CollectionsMarshal.AsSpan(Extents);
        for (int i = 0; i < extents.Length; i++)
        {
            if (extents[i].IsApartFrom(place))
                continue;
            Volume volume = Live[i];
            if (!Solid.Overlap(volume.Solid, body.Solid) || volume.Object == body.Object || volume.Touching.Contains(body))
                continue;
            volume.Touching.Add(body);
            body.Touching.Add(volume);
            News.Add(new Meeting(volume, body, Begins: true));
        }
    }

    // Only when all have been looked at: whoever is told may switch, move or destroy any of them.
    static void Deliver()
    {
        for (int i = 0; i < News.Count; i++)
        {
            Meeting meeting = News[i];
            Tell(meeting.Volume, meeting.Body, meeting.Begins);
            Tell(meeting.Body, meeting.Volume, meeting.Begins);
        }

        News.Clear();
    }

    static void Tell(Volume volume, Volume other, bool begins)
    {
        IReadOnlyList<Component> listeners = volume.Object.Components;
        for (int i = 0; i < listeners.Count && volume.IsLive && other.IsLive; i++)
        {
            if (!listeners[i].IsLive)
                continue;
            if (begins)
                listeners[i].TellTriggerEnter(other);
            else
                listeners[i].TellTriggerLeave(other);
        }
    }

    readonly record struct Meeting(Volume Volume, Volume Body, bool Begins);
}
