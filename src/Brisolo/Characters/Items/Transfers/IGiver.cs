namespace Brisolo;

/// <summary>Anything that items can be taken from: hands, a stack, a table with cups.</summary>
public interface IGiver
{
    /// <summary>What has landed here, the lowest item first.</summary>
    List<Item> Items { get; }

    /// <summary>Lets go of one of them. It stays in the air where it was, for whoever sends it on.</summary>
    void Release(Item item);
}
