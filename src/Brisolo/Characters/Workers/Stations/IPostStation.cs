namespace Brisolo;

/// <summary>A station whose <see cref="Brisolo.Post"/> workers man while it has no staff of its own.</summary>
public interface IPostStation
{
    Post Post { get; }
}
