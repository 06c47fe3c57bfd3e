namespace Brisolo;

/// <summary>What a character does now, and what it did before. The character calls <see cref="Update"/> once a frame.</summary>
public sealed class StateMachine<T>(T character)
{
    State<T>? currentState;
    State<T>? previousState;

    public State<T>? GetCurrentState() => currentState;

    public State<T>? GetPrevState() => previousState;

    public void SetPreviousState(State<T>? state) => previousState = state;

    /// <summary>Forces a state, without calling the old one's exit.</summary>
    public void SetCurrentState(State<T> state)
    {
        currentState = state;
        state.Enter(character);
    }

    /// <summary>Leaves the current state and enters the new one, even when they are the same.</summary>
    public void ChangeState(State<T> newState)
    {
        if (currentState != null)
        {
            previousState = currentState;
            currentState.Exit(character);
        }

        SetCurrentState(newState);
    }

    public void Update() => currentState?.Excute(character);
}
