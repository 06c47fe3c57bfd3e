namespace Vantrel.Util;

/// <summary>A value that tells its listeners of every assignment, also of one that changes nothing.</summary>
public class Observable<TValue>
    where TValue : struct
{
    TValue _currentValue;
    TValue _previousValue;

    public Observable() => OnValueChanged = new ObservableEvent<TValue, TValue>(OnValueChangedRefresh);

    /// <summary>Listeners get the previous value and the new one.</summary>
    public ObservableEvent<TValue, TValue> OnValueChanged { get; }

    public TValue Value
    {
        get => _currentValue;
        set
        {
            _currentValue = OnValueChanging(_currentValue, value);
            OnValueChangedRefresh();
        }
    }

    /// <summary>Tells all listeners of the last assignment once more.</summary>
    public void OnValueChangedRefresh() => OnValueChanged.Invoke(_previousValue, _currentValue);

    /// <summary>Gives the value to store, which may differ from the assigned one.</summary>
    protected virtual TValue OnValueChanging(TValue previousValue, TValue newValue)
    {
        _previousValue = previousValue;
        return newValue;
    }
}
