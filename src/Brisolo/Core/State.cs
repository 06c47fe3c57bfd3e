namespace Brisolo;

/// <summary>
/// Something that a character is busy with. Who is busy comes with every call, so that one state serves them all.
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
