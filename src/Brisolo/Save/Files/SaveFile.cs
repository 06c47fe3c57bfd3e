using Brisolo.Game.Util;

namespace Brisolo.Save;

/// <summary>
/// A feature's own file. <typeparamref name="T"/> is a plain class, see <see cref="StoredFields"/>. From the moment it is
/// read, whatever <see cref="Value"/> holds is part of every save of the game, so it always matches purses and restaurant.
/// </summary>
public sealed class SaveFile<T>
    where T : class, new()
{
    const string LogLabel = "[SaveFile] ";

    readonly string name;

    /// <summary>Reads the file, or its copy; without either, <see cref="Value"/> is a new one. Belongs in the feature's load step.</summary>
    /// <param name="nameBefore">What earlier versions called the file, if it had another name.</param>
    public SaveFile(string name, string? nameBefore = null)
    {
        this.name = name;
        StoredFields.Check(typeof(T));
        Value = EncodedFiles.Read(name, StoredFields.Read<T>, encodeName: true, encodeText: true, LogLabel, nameBefore) ?? new T();
        Storage.AddKeeper(name, Write);
    }

    public T Value { get; private set; }

    /// <summary>Saves the whole game at the end of this frame.</summary>
    public void Save() => Storage.Save();

    /// <summary>Begins anew.</summary>
    public void Clear()
    {
        Value = new T();
        Save();
    }

    void Write() => EncodedFiles.Write(name, StoredFields.Write(Value), encodeName: true, encodeText: true, failure => Log.Error(LogLabel, failure));
}
