namespace Brisolo;

/// <summary>
/// Something that a character is busy with. The character is passed to every call, so one state object serves all characters.
/// </summary>
public abstract class State<T>
{
    public virtual void Enter(T character)
    {
    }

    public virtual void Excute(T character)
    {
    }

    public virtual void Exit(T character)
    {
    }
}
